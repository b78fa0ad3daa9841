import { isNative } from './platform';

interface InstallReferrerPlugin {
  /** The address that led to the installation, URL-encoded; none where the app was not installed through one. */
  getReferrerDetails(): Promise<{ referrerUrl?: string }>;
}

/** The address that led to the installation of the app, URL-encoded. */
export async function readInstallReferrer(): Promise<string | undefined> {
  if (!isNative()) return undefined;
  const { registerPlugin } = await import('@capacitor/core');
  const plugin = registerPlugin<InstallReferrerPlugin>('InstallReferrer', {
    web: { getReferrerDetails: async () => ({}) },
  });
  return (await plugin.getReferrerDetails()).referrerUrl;
}
