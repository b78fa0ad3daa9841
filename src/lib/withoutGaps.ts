/**
 * What a service leaves empty counts as not there: a field without a value as none, a hole in a list as no entry. So readers
 * have one case where there would be two, and no entry can be missing.
 */
export function withoutGaps<Answer>(answer: Answer): Answer {
  const part = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(part);
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(
      Object.entries(value).flatMap(([name, held]) => (held === null ? [] : [[name, part(held)]])),
    );
  };
  return part(answer) as Answer;
}
