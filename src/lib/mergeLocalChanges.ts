import { compareStructural } from 'mobx';

/**
 * A record as it is by now, with what was changed here since it was loaded. Who sends a whole record sends this one: else it
 * brings back what the same person has changed on another device meanwhile.
 */
export function mergeLocalChanges<Held extends object>(
  now: Held,
  loaded: Partial<Held>,
  edited: Partial<Held>,
): Held {
  const before = new Map<string, unknown>(Object.entries(loaded));
  const own = Object.entries(edited).filter(([name, value]) => !compareStructural(value, before.get(name)));
  return { ...now, ...Object.fromEntries(own) };
}
