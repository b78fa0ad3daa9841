import { AppUpdate } from '@capawesome/capacitor-app-update';
import { lazySettings } from '@/services/lazySettings';

/** Leads to the app's own page in the store of the phone. Only iOS has to be told which one that is. */
export const openStorePage = (): Promise<void> =>
  AppUpdate.openAppStore({ appId: lazySettings.APP_STORE_ID });
