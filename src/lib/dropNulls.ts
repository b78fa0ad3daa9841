function withoutNulls(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  if (Array.isArray(value)) return value.map(withoutNulls).filter((entry) => entry !== undefined);
  const fields = Object.entries(value);
  const keptFields = fields
    .map(([name, one]) => [name, withoutNulls(one)])
    .filter(([, one]) => one !== undefined);
  return keptFields.length > 0 || fields.length === 0 ? Object.fromEntries(keptFields) : undefined;
}

/**
 * Removes null from a response: null fields, null items of lists, and objects whose fields are all null, such
 * as a price without value and currency. Callers only have to check for undefined, and can rely on list
 * items.
 */
export const dropNulls = <Data>(response: Data): Data => (withoutNulls(response) ?? (response && {})) as Data;
