const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Deep merge. Undefined values in `source` are ignored. */
export function deepMerge<Target extends object>(target: Target, source: object): Target {
  const defined = Object.entries(source).filter(([, value]) => value !== undefined);
  const changes = defined.map(([name, value]) => {
    const targetValue: unknown = Reflect.get(target, name);
    return [name, isRecord(targetValue) && isRecord(value) ? deepMerge(targetValue, value) : value];
  });
  return { ...target, ...Object.fromEntries(changes) };
}
