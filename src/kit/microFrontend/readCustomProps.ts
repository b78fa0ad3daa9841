import { pageStorage } from '@/device/pageStorage';

/** "@mivelo/mf-auth" finds its own under "__MF_AUTH_Custom_Props". */
const keyOf = (name: string) => `__${name.replace(/^.*\//, '').replace('-', '_').toUpperCase()}_Custom_Props`;

/** What a developer or tester has stored in this browser to stand over the host's props; unreadable means nothing. */
export function readCustomProps(name: string): object {
  const key = keyOf(name);
  const text = pageStorage.get(key);
  if (text === null) return {};
  try {
    const props: unknown = JSON.parse(text);
    if (typeof props === 'object' && props !== null && !Array.isArray(props)) return props;
  } catch {
    // Said below.
  }
  console.warn(`"${key}" in the local storage is not a JSON object`);
  return {};
}
