import type { ReactNode } from 'react';
import { useConfigurationFlag } from './useConfigurationFlag';

interface ConfigurationGateProps {
  configKey: string;
  defaultValue: boolean;
  children: ReactNode;
  fallback?: ReactNode;
}

/** Renders its children only while a remote setting is on. */
export const ConfigurationGate = ({ configKey, defaultValue, children, fallback }: ConfigurationGateProps) =>
  useConfigurationFlag(configKey, defaultValue) ? children : fallback;
