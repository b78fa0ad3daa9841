import { pageStorage } from '@/device/pageStorage';

/** Storage key, e.g. "__MF_AUTH_Custom_Props" for "@mivelo/mf-auth". */
const keyOf = (name: string) => `__${name.replace(/^.*\//, '').replace('-', '_').toUpperCase()}_Custom_Props`;

/**
 * Props that a developer or tester has stored in this browser to override those of the host. Invalid values
 * are ignored.
 */
export function readCustomProps(name: string): object {
  const key = keyOf(name);
  const text = pageStorage.get(key);
  if (text === null) return {};
  try {
    const props: unknown = JSON.parse(text);
    if (typeof props === 'object' && props !== null && !Array.isArray(props)) return props;
  } catch {
    // Handled by the warning below.
  }
  console.warn(`"${key}" in the local storage is not a JSON object`);
  return {};
}
