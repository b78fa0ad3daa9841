import { compareStructural } from 'mobx';

/**
 * Applies the user's changes to the latest version of a record. For services that only accept whole records:
 * sending the version that was loaded would revert changes made on another device.
 */
export function mergeLocalChanges<Data extends object>(
  latest: Data,
  loaded: Partial<Data>,
  edited: Partial<Data>,
): Data {
  const before = new Map<string, unknown>(Object.entries(loaded));
  const changes = Object.entries(edited).filter(
    ([name, value]) => !compareStructural(value, before.get(name)),
  );
  return { ...latest, ...Object.fromEntries(changes) };
}
