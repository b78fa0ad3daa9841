import { useState } from 'react';

/** Returns the previous object as long as all members are the same, to avoid re-renders. */
export function useStableObject<Value extends object>(next: Value): Value {
  const [current, setCurrent] = useState(next);
  const members = Object.entries({ ...current, ...next }) as [keyof Value, unknown][];
  if (members.every(([name, member]) => name in next && Object.is(current[name], member))) return current;
  setCurrent(next);
  return next;
}
