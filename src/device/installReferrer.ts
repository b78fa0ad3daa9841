import { registerPlugin } from '@capacitor/core';

interface InstallReferrerPlugin {
  /** The address that led to the installation, URL-encoded; none where the app was not installed through one. */
  getReferrerDetails(): Promise<{ referrerUrl?: string }>;
}

export const InstallReferrer = registerPlugin<InstallReferrerPlugin>('InstallReferrer', {
  web: { getReferrerDetails: async () => ({}) },
});
