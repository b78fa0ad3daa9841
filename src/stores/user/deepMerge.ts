const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Deep merge. Undefined values in `over` are ignored. */
export function deepMerge<Under extends object>(under: Under, over: object): Under {
  const defined = Object.entries(over).filter(([, value]) => value !== undefined);
  const changes = defined.map(([name, value]) => {
    const own: unknown = Reflect.get(under, name);
    return [name, isRecord(own) && isRecord(value) ? deepMerge(own, value) : value];
  });
  return { ...under, ...Object.fromEntries(changes) };
}
