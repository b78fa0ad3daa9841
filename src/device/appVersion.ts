import { settings } from '@/services/settings';
import { isNative } from './platform';

/** Version of the installed app on phones, and of the build in browsers. */
export async function readAppVersion(): Promise<string> {
  if (!isNative()) return settings.VERSION;
  try {
    const { App } = await import('@capacitor/app');
    return (await App.getInfo()).version || settings.VERSION;
  } catch (failure) {
    console.warn("Can't read the installed app version", failure);
    return settings.VERSION;
  }
}
