import { compareStructural } from 'mobx';

/**
 * Applies the user's changes to the latest version of a record. For services that only accept whole records:
 * sending the version that was loaded would revert changes made on another device.
 */
export function mergeLocalChanges<Data extends object>(
  latestRecord: Data,
  loadedRecord: Partial<Data>,
  editedRecord: Partial<Data>,
): Data {
  const loadedValues = new Map<string, unknown>(Object.entries(loadedRecord));
  const changes = Object.entries(editedRecord).filter(
    ([name, value]) => !compareStructural(value, loadedValues.get(name)),
  );
  return { ...latestRecord, ...Object.fromEntries(changes) };
}
