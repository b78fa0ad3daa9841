/** An id that came from outside, as the services take it: the number that it is, or a short name. Anything else is none. */
export function parseId(value: unknown): number | string | undefined {
  const text = typeof value === 'number' ? String(value) : value;
  if (typeof text !== 'string' || !/^[\w-]{1,64}$/.test(text)) return undefined;
  return /^\d{1,15}$/.test(text) ? Number(text) : text;
}
