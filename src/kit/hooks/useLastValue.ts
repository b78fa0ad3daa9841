import { useState } from 'react';

/** Returns the last truthy value, so that a message or panel keeps its content during the exit animation. */
export function useLastValue<Value>(value: Value): Value {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value || last;
}
