import { isNative, platform } from './platform';

/** In the order of the plugin's numbers. */
const KINDS = [
  'NONE',
  'TOUCH_ID',
  'FACE_ID',
  'FINGERPRINT',
  'FACE_AUTHENTICATION',
  'IRIS_AUTHENTICATION',
] as const;

/** How the phone recognises its owner; "MULTIPLE" where it has several ways and picks one by itself. */
export type BiometryKind = (typeof KINDS)[number] | 'MULTIPLE';

const load = () => import('@aparajita/capacitor-biometric-auth');

/** "NONE" where nobody can be recognised: in a browser, or on a phone that knows no finger or face. */
export async function readBiometryKind(): Promise<BiometryKind> {
  if (!isNative()) return 'NONE';
  try {
    const { BiometricAuth } = await load();
    const { isAvailable, biometryType, biometryTypes } = await BiometricAuth.checkBiometry();
    if (!isAvailable) return 'NONE';
    return biometryTypes.length > 1 ? 'MULTIPLE' : (KINDS[biometryType] ?? 'NONE');
  } catch (failure) {
    console.error('Biometric availability error:', failure);
    return 'NONE';
  }
}

/** Has the phone check who holds it. False when that person is somebody else, or doesn't go through with it. */
export async function checkIdentity({ title, cancel }: { title: string; cancel: string }): Promise<boolean> {
  // Android shows its reason below the title, where it would only repeat it.
  const words = platform() === 'ios' ? { reason: title } : { androidTitle: title };
  try {
    const { BiometricAuth } = await load();
    await BiometricAuth.authenticate({ ...words, cancelTitle: cancel });
    return true;
  } catch {
    return false;
  }
}
