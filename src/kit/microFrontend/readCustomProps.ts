import { pageStorage } from '@/device/pageStorage';

/** What a developer or tester has stored in this browser to stand over the host's props; unreadable means nothing. */
export function readCustomProps(key: string): object {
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
