/**
 * "web" in browsers, otherwise the platform of the native app: "android" or "ios". Browsers of other apps can have
 * a bridge like the native app's, and all have `Capacitor` once the code of a plugin has loaded. But only the native
 * app has plugins from the start.
 */
export function platform(): string {
  const { CapacitorCustomPlatform, Capacitor, androidBridge } = Object(globalThis);
  if (CapacitorCustomPlatform) return CapacitorCustomPlatform.name;
  if (!Capacitor?.PluginHeaders) return 'web';
  return androidBridge ? 'android' : 'ios';
}

export const isNative = (): boolean => platform() !== 'web';
