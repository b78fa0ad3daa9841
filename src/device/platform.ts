/**
 * "web" in a browser, else the name of the native shell around the page: "android" or "ios". `Capacitor` itself says nothing:
 * browsers have it, too, once the code of a plugin has come.
 */
export function platform(): string {
  const { CapacitorCustomPlatform, androidBridge, webkit } = Object(globalThis);
  if (CapacitorCustomPlatform) return CapacitorCustomPlatform.name;
  if (androidBridge) return 'android';
  return webkit?.messageHandlers?.bridge ? 'ios' : 'web';
}

/** True inside the native shell, where the phone-only screens and plugins exist. A browser does without their code. */
export const isNative = (): boolean =>
  Object(globalThis).Capacitor?.isNativePlatform?.() ?? platform() !== 'web';
