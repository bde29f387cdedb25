/** Groups a whole phone number as people read it. */
export const formatMaskedPhone = (phone: string): string =>
  phone.length === 11 ? `${phone.slice(0, 3)} ${phone.slice(3, 7)} ${phone.slice(7)}` : phone;
