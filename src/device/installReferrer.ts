import { registerPlugin } from '@capacitor/core';

interface InstallReferrerPlugin {
  /** URL-encoded. Missing if the app was installed directly. */
  getReferrerDetails(): Promise<{ referrerUrl?: string }>;
}

/** Query string of the URL that led to the installation of the app. */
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
