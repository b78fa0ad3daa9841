import type { Configurations } from './records';

type Source = Configurations | null | undefined;

const isFilled = (value: unknown): boolean => value !== undefined && value !== null && value !== '';

/** A list where a list is expected, a record where a record is; plain values may be of any kind. */
function isLike(value: unknown, fallback: unknown): boolean {
  if (typeof fallback !== 'object' || fallback === null) return true;
  return typeof value === 'object' && value !== null && Array.isArray(value) === Array.isArray(fallback);
}

/** What a setting gives; nothing while the settings themselves are not known, so that nobody takes that for a "no". */
type Read<From extends Source, Value> = From extends Configurations ? Value : undefined;

const whenKnown = <From extends Source, Value>(
  source: From,
  read: (source: Configurations) => Value,
): Read<From, Value> => (source ? read(source) : undefined) as Read<From, Value>;

/**
 * Reads the operator's remote settings. They are texts written by hand, so one that is missing or broken gives the
 * fallback and never stops a screen.
 */
export const remoteSettings = {
  json: <Value, From extends Source = Source>(source: From, key: string, fallback: Value) =>
    whenKnown(source, (settings): Value => {
      try {
        const value: unknown = JSON.parse(settings[key] ?? '');
        return isLike(value, fallback) ? (value as Value) : fallback;
      } catch {
        return fallback;
      }
    }),

  number: <From extends Source>(source: From, key: string, fallback: number) =>
    whenKnown(source, (settings): number => {
      const value = settings[key];
      return isFilled(value) && !Number.isNaN(Number(value)) ? Number(value) : fallback;
    }),

  /** On when the text is a number above 0; any other text is off. */
  flag: <From extends Source>(source: From, key: string, fallback: boolean) =>
    whenKnown(source, (settings): boolean => {
      const value = settings[key];
      return isFilled(value) ? Number(value) > 0 : fallback;
    }),
};
