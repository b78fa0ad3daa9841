function filled(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  if (Array.isArray(value)) return value.map(filled).filter((entry) => entry !== undefined);
  const fields = Object.entries(value);
  const held = fields.map(([name, one]) => [name, filled(one)]).filter(([, one]) => one !== undefined);
  return held.length > 0 || fields.length === 0 ? Object.fromEntries(held) : undefined;
}

/**
 * What a service leaves empty counts as not there: a field without a value as none, a hole in a list as no entry, and a
 * record of which nothing is left, such as an amount without value and currency, likewise. So readers have one case where
 * there would be two, and no entry can be missing.
 */
export const dropNulls = <Answer>(answer: Answer): Answer => (filled(answer) ?? (answer && {})) as Answer;
