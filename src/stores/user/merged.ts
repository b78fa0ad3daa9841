/**
 * Where both sides hold a non-array object the merge recurses, and otherwise the new value
 * replaces the old: { a: { x: 1, y: 2 } } with { a: { y: 3 } } gives { a: { x: 1, y: 3 } }.
 */
const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Deep merge. Undefined values in `over` are ignored. */
export function merged<Under extends object>(under: Under, over: object): Under {
  const told = Object.entries(over).filter(([, value]) => value !== undefined);
  const changes = told.map(([name, value]) => {
    const own: unknown = Reflect.get(under, name);
    return [name, isRecord(own) && isRecord(value) ? merged(own, value) : value];
  });
  return { ...under, ...Object.fromEntries(changes) };
}
