type Value = string | number | boolean | readonly (string | number)[] | null | undefined;

/** Sets parameters of an address and keeps its others. A list gives one parameter per element; what counts as nothing is left out. */
export function withQueryParams(address: string, parameters: Record<string, Value>): string {
  const [path = '', known] = address.split('?');
  const query = new URLSearchParams(known);
  for (const [name, value] of Object.entries(parameters)) {
    const values = [value].flat().filter(Boolean);
    if (values.length > 0) query.delete(name);
    for (const single of values) query.append(name, String(single));
  }
  const text = query.toString();
  return text ? `${path}?${text}` : path;
}
