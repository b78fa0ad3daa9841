import { useMemo } from 'react';
import { useConfigurations } from '@/kit/data/userHooks';

/**
 * One of the operator's remote settings, as text or as what `transform` makes of it. One that is missing, empty or broken
 * gives the default. So does one that isn't known yet, as the start has waited for the settings already: their answer
 * draws the screen anew, whenever it comes.
 */
export function useConfiguration(key: string): string | undefined;
export function useConfiguration(key: string, transform: undefined, fallback: string): string;
export function useConfiguration<Value>(key: string, transform: (text: string) => Value): Value | undefined;
export function useConfiguration<Value>(
  key: string,
  transform: (text: string) => Value,
  fallback: Value,
): Value;
export function useConfiguration(key: string, transform?: (text: string) => unknown, fallback?: unknown) {
  // The start keeps asking for them. A question of our own would bring nothing more.
  const { data } = useConfigurations({
    suspense: false,
    revalidateOnMount: false,
    revalidateOnReconnect: false,
  });
  const text = data?.[key];
  // biome-ignore lint/correctness/useExhaustiveDependencies: each text is read once, though callers write the function anew
  const value = useMemo(() => {
    if (!text) return undefined;
    try {
      return transform ? transform(text) : text;
    } catch (failure) {
      console.error(`The setting "${key}" can't be read`, failure);
      return undefined;
    }
  }, [key, text]);
  return value ?? fallback;
}
