const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A record with the values of another over its own; records within it are merged in the same way. */
export function merged<Under extends object>(under: Under, over: object): Under {
  const changes = Object.entries(over).map(([name, value]) => {
    const own: unknown = Reflect.get(under, name);
    return [name, isRecord(own) && isRecord(value) ? merged(own, value) : value];
  });
  return { ...under, ...Object.fromEntries(changes) };
}
