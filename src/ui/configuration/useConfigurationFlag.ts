import { useConfiguration } from './useConfiguration';

/** A number above 0 means on, any other text off. */
const isConfigurationOn = (value: unknown): boolean => Number(value) > 0;

export const useConfigurationFlag = (key: string, fallback: boolean): boolean =>
  useConfiguration(key, isConfigurationOn, fallback);
