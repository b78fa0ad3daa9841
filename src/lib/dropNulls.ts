function withoutNulls(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  if (Array.isArray(value)) return value.map(withoutNulls).filter((entry) => entry !== undefined);
  const fields = Object.entries(value);
  const kept = fields.map(([name, one]) => [name, withoutNulls(one)]).filter(([, one]) => one !== undefined);
  return kept.length > 0 || fields.length === 0 ? Object.fromEntries(kept) : undefined;
}

/**
 * Removes null from a response: null fields, null items of lists, and objects whose fields are all null, such
 * as a price without value and currency. Callers only have to check for undefined, and can rely on list
 * items.
 */
export const dropNulls = <Reply>(reply: Reply): Reply => (withoutNulls(reply) ?? (reply && {})) as Reply;
