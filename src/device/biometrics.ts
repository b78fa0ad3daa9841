import { isNative, platform } from './platform';

/** Indexed by the plugin's `biometryType`. */
const KINDS = [
  'NONE',
  'TOUCH_ID',
  'FACE_ID',
  'FINGERPRINT',
  'FACE_AUTHENTICATION',
  'IRIS_AUTHENTICATION',
] as const;

/** "MULTIPLE" if the phone supports several kinds and chooses one by itself. */
export type BiometryKind = (typeof KINDS)[number] | 'MULTIPLE';

const load = () => import('@aparajita/capacitor-biometric-auth');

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

/** Asks the user to authenticate. Returns false if that fails or is cancelled. */
export async function checkIdentity({ title, cancel }: { title: string; cancel: string }): Promise<boolean> {
  // Android shows the reason below the title, where it would only repeat the title.
  const texts = platform() === 'ios' ? { reason: title } : { androidTitle: title };
  try {
    const { BiometricAuth } = await load();
    await BiometricAuth.authenticate({ ...texts, cancelTitle: cancel });
    return true;
  } catch {
    return false;
  }
}
