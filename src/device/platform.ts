/**
 * "web" in browsers, otherwise the platform of the native app: "android" or "ios". Doesn't check for
 * `Capacitor`, because browsers have that too once the code of a plugin has loaded.
 */
export function platform(): string {
  const { CapacitorCustomPlatform, androidBridge, webkit } = Object(globalThis);
  if (CapacitorCustomPlatform) return CapacitorCustomPlatform.name;
  if (androidBridge) return 'android';
  return webkit?.messageHandlers?.bridge ? 'ios' : 'web';
}

export const isNative = (): boolean =>
  Object(globalThis).Capacitor?.isNativePlatform?.() ?? platform() !== 'web';
