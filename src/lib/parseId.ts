/**
 * Validates an id from an untrusted source, such as a URL. Returns a number or a short name, and undefined
 * for anything else.
 */
export function parseId(value: unknown): number | string | undefined {
  const text = typeof value === 'number' ? String(value) : value;
  if (typeof text !== 'string' || !/^[\w-]{1,64}$/.test(text)) return undefined;
  return /^\d{1,15}$/.test(text) ? Number(text) : text;
}
