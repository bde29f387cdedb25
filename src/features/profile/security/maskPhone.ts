/** Hides the middle of a phone number. Whatever holds no whole number stays as it is. */
export const maskPhone = (phone: string): string =>
  phone.replace(/(\d{3})\d{4}(\d{4})/, '$1****$2');
