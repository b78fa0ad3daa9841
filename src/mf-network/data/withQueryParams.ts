type Value = string | number | boolean | readonly (string | number)[] | null | undefined;

/**
 * Sets query parameters of a URL and keeps the others. Arrays add one parameter per element; falsy values are
 * ignored.
 */
export function withQueryParams(url: string, parameters: Record<string, Value>): string {
  const [path = '', existing] = url.split('?');
  const query = new URLSearchParams(existing);
  for (const [name, value] of Object.entries(parameters)) {
    const values = [value].flat().filter(Boolean);
    if (values.length > 0) query.delete(name);
    for (const single of values) query.append(name, String(single));
  }
  const text = query.toString();
  return text ? `${path}?${text}` : path;
}
