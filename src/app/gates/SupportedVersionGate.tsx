import { App as NativeApp } from '@capacitor/app';
import type { ReactNode } from 'react';
import useSWR from 'swr';
import { isNative, platform } from '@/device/platform';
import { fetchUms } from '@/services/fetchers';
import type { Configurations } from '@/services/records';
import { remoteSettings } from '@/services/remoteSettings';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { FailureScreen } from '../errors/FailureScreen';

interface GateProps {
  children: ReactNode;
  fallback?: ReactNode;
}

/** Whether the operator still lets this build run. */
async function isBuildSupported(): Promise<boolean> {
  const [{ build }, settings] = await Promise.all([
    NativeApp.getInfo(),
    fetchUms<Configurations | null>('/getPublicConfigurations', null, { noToken: true }),
  ]);
  const setting = `frontEnd.public.supportedVersion.${platform()}`;
  return remoteSettings.number(settings ?? {}, setting, 0) <= Number(build);
}

function NativeVersionGate({ children, fallback }: GateProps) {
  const { data: isSupported, error, mutate } = useSWR('supportedVersion', isBuildSupported);
  if (isSupported !== undefined) return isSupported ? children : fallback;
  return error ? <FailureScreen reason="unanswered" onRetry={mutate} /> : <TopProgressBar />;
}

/** Refuses native builds that are too old. A browser always runs the newest build, so it has nothing to wait for. */
export function SupportedVersionGate({ children, fallback = null }: GateProps) {
  return isNative() ? <NativeVersionGate fallback={fallback}>{children}</NativeVersionGate> : children;
}
