/** Whether a phone's shell stands around the page. Its plugins load only then: a browser does without their code. */
export function hasShell(): boolean {
  const { Capacitor, CapacitorCustomPlatform, androidBridge, webkit } = Object(globalThis);
  return Boolean(Capacitor ?? CapacitorCustomPlatform ?? androidBridge ?? webkit?.messageHandlers?.bridge);
}

/** "web" in a browser, else the name of the native shell: "android" or "ios". */
export function platform(): string {
  const { Capacitor, CapacitorCustomPlatform, androidBridge } = Object(globalThis);
  if (Capacitor?.getPlatform) return Capacitor.getPlatform();
  if (CapacitorCustomPlatform) return CapacitorCustomPlatform.name;
  if (androidBridge) return 'android';
  return hasShell() ? 'ios' : 'web';
}

/** True inside the native shell, where the phone-only screens and plugins exist. */
export const isNative = (): boolean =>
  Object(globalThis).Capacitor?.isNativePlatform?.() ?? platform() !== 'web';
