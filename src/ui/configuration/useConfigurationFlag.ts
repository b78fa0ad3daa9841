import { isConfigurationOn } from './isConfigurationOn';
import { useConfiguration } from './useConfiguration';

/** Whether the operator has switched something on; the default where the settings don't say. */
export const useConfigurationFlag = (key: string, fallback: boolean): boolean =>
  useConfiguration(key, isConfigurationOn, fallback);
