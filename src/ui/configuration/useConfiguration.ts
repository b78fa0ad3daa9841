import { useMemo } from 'react';
import { useConfigurations } from '@/kit/data/userHooks';

/**
 * Returns a remote setting as text, or converted by `transform`. Returns the fallback while the settings are
 * loading, and if the setting is missing, empty or invalid.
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
  // The settings are requested, and retried, when the app starts. Another request here would be redundant.
  const { data } = useConfigurations({
    suspense: false,
    revalidateOnMount: false,
    revalidateOnReconnect: false,
  });
  const text = data?.[key];
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers pass a new `transform` function on each render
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
