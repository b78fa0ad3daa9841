import { AppUpdate } from '@capawesome/capacitor-app-update';
import { lazySettings } from '@/services/lazySettings';

/** Opens the app's page in the phone's app store. Only iOS uses `appId`. */
export const openStorePage = (): Promise<void> =>
  AppUpdate.openAppStore({ appId: lazySettings.APP_STORE_ID });
