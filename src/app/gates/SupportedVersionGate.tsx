import { App as NativeApp } from '@capacitor/app';
import { Device } from '@capacitor/device';
import type { ReactNode } from 'react';
import useSWR from 'swr';
import { isNative } from '@/device/platform';
import { fetchUms } from '@/services/fetchers';

interface GateProps {
  children: ReactNode;
  fallback?: ReactNode;
}

type PublicConfigurations = Record<string, string | number | undefined> | null;

const fetchBuild = async () => (await NativeApp.getInfo()).build;
const fetchPlatform = async () => (await Device.getInfo()).platform;
const fetchPublicConfigurations = (path: string): Promise<PublicConfigurations> =>
  fetchUms(path, null, { noToken: true });

function NativeVersionGate({ children, fallback }: GateProps) {
  const { data: build } = useSWR('nativeBuild', fetchBuild, { suspense: true });
  const { data: platform } = useSWR('devicePlatform', fetchPlatform, { suspense: true });
  const { data: settings } = useSWR('/getPublicConfigurations', fetchPublicConfigurations, {
    suspense: true,
  });
  const required = Number(settings?.[`frontEnd.public.supportedVersion.${platform}`] || 0);
  return required <= Number(build) ? children : fallback;
}

/** Refuses native builds that are too old. A browser always runs the newest build, so it has nothing to wait for. */
export function SupportedVersionGate({ children, fallback = null }: GateProps) {
  return isNative() ? <NativeVersionGate fallback={fallback}>{children}</NativeVersionGate> : children;
}
