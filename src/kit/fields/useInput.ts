import { type ChangeEvent, useState } from 'react';

/** Offered to features: value and change handler of a text field. */
export function useInput(initial = '') {
  const [value, setValue] = useState(initial);
  const change = ({ target }: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) => setValue(target.value);
  return [value, change] as const;
}
