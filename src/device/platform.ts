import { Capacitor } from '@capacitor/core';

/** "web" in a browser, else the name of the native shell: "android" or "ios". */
export const platform = (): string => Capacitor.getPlatform();

/** True inside the native shell, where the phone-only screens and plugins exist. */
export const isNative = (): boolean => Capacitor.isNativePlatform();
