import { type ChangeEvent, useState } from 'react';

/** Offered to features: the text of one field, and what to do when it changes. */
export function useInput(initial = '') {
  const [value, setValue] = useState(initial);
  const change = ({ target }: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) => setValue(target.value);
  return [value, change] as const;
}
