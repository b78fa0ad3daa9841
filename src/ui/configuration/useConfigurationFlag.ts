import { useConfiguration } from './useConfiguration';

/** Remote settings switch something on with a number above 0; any other text is off. */
const isConfigurationOn = (value: unknown): boolean => Number(value) > 0;

/** Whether the operator has switched something on; the default where the settings don't say. */
export const useConfigurationFlag = (key: string, fallback: boolean): boolean =>
  useConfiguration(key, isConfigurationOn, fallback);
