import { useState } from 'react';

/** An object as it was, for as long as its members are the same: whoever reads it isn't drawn anew for nothing. */
export function useStableObject<Value extends object>(next: Value): Value {
  const [kept, keep] = useState(next);
  const members = Object.entries({ ...kept, ...next }) as [keyof Value, unknown][];
  if (members.every(([name, member]) => name in next && Object.is(kept[name], member))) return kept;
  keep(next);
  return next;
}
