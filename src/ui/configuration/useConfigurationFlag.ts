import { useConfiguration } from './useConfiguration';

/** A number above 0 means on, any other text off. */
const isConfigurationOn = (value: unknown): boolean => Number(value) > 0;

/** Returns whether a remote setting is on, or the fallback if the setting is missing. */
export const useConfigurationFlag = (key: string, fallback: boolean): boolean =>
  useConfiguration(key, isConfigurationOn, fallback);
