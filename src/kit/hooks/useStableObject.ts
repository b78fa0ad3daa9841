import { useState } from 'react';

/** Returns the previous object as long as all members are the same, to avoid re-renders. */
export function useStableObject<Value extends object>(next: Value): Value {
  const [kept, keep] = useState(next);
  const members = Object.entries({ ...kept, ...next }) as [keyof Value, unknown][];
  if (members.every(([name, member]) => name in next && Object.is(kept[name], member))) return kept;
  keep(next);
  return next;
}
