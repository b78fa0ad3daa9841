import type { ReactNode } from 'react';
import { useConfigurationFlag } from './useConfigurationFlag';

interface ConfigurationGateProps {
  configKey: string;
  /** Holds where the settings don't say. */
  defaultValue: boolean;
  children: ReactNode;
  /** Shown while it is off. */
  fallback?: ReactNode;
}

/** Shows a part of a screen only where the operator has switched it on. */
export const ConfigurationGate = ({ configKey, defaultValue, children, fallback }: ConfigurationGateProps) =>
  useConfigurationFlag(configKey, defaultValue) ? children : fallback;
