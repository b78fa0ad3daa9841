const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A record with the values of another over its own, where that has any; records within it are merged in the same way. */
export function merged<Under extends object>(under: Under, over: object): Under {
  const told = Object.entries(over).filter(([, value]) => value !== undefined);
  const changes = told.map(([name, value]) => {
    const own: unknown = Reflect.get(under, name);
    return [name, isRecord(own) && isRecord(value) ? merged(own, value) : value];
  });
  return { ...under, ...Object.fromEntries(changes) };
}
