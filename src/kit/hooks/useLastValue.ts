import { useState } from 'react';

/** What a message or panel is about: while it leaves the screen, it still shows what it was. */
export function useLastValue<Value>(value: Value): Value {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value || last;
}
