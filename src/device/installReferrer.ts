import { registerPlugin } from '@capacitor/core';

interface InstallReferrerPlugin {
  /** The address that led to the installation, URL-encoded; none where the app was not installed through one. */
  getReferrerDetails(): Promise<{ referrerUrl?: string }>;
}

/** The query of the address that led to the installation of the app. */
export async function readInstallReferrer(): Promise<string> {
  const plugin = registerPlugin<InstallReferrerPlugin>('InstallReferrer', {
    web: { getReferrerDetails: async () => ({}) },
  });
  const { referrerUrl } = await plugin.getReferrerDetails();
  if (!referrerUrl) return '';
  try {
    return new URL(decodeURIComponent(referrerUrl)).search;
  } catch {
    console.error(`the install referrer "${referrerUrl}" is not a proper url`);
    return '';
  }
}
