import { useEffect } from 'react';

import type { SubmitRef } from './viewProps';

/** Keeps what the host's check button runs in step with the newest input. */
export function useSubmit(submitRef: SubmitRef, submit: () => void): void {
  useEffect(() => {
    submitRef.current = submit;
  });
}
