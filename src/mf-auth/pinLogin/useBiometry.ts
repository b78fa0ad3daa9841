import { useEffect, useState } from 'react';
import { biometricLogin } from '@/device/biometricLogin';
import { type BiometryKind, checkIdentity, readBiometryKind } from '@/device/biometrics';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { useTexts } from '../useTexts';

/** The type of biometric login that the phone supports, and whether the user has enabled it. */
export function useBiometry(userId: string) {
  const { setError } = useMicroFrontend();
  const { t } = useTexts();
  const [kind, setKind] = useState<BiometryKind>('NONE');
  const [isSetUp, setSetUp] = useState(false);

  useEffect(() => {
    let isMounted = true;
    void readBiometryKind().then(async (foundKind) => {
      const pin = foundKind === 'NONE' ? undefined : await biometricLogin.readPin(userId);
      if (!isMounted) return;
      setKind(foundKind);
      setSetUp(Boolean(pin));
    });
    return () => {
      isMounted = false;
    };
  }, [userId]);

  /** Starts the phone's biometric check. Shows an error if it fails. */
  const checkOwner = async (): Promise<boolean> => {
    if (kind === 'NONE') return false;
    const title = t(`BiometricAskActivateTitle.${kind}`);
    const isOwner = await checkIdentity({ title, cancel: t('Devices.cancel') });
    if (!isOwner) setError(t('PinLogin.Biometrics.authenticationFailed'));
    return isOwner;
  };

  /** Disables biometric login, because the service has refused the stored PIN. */
  const forget = async (): Promise<void> => {
    setSetUp(false);
    await biometricLogin.forget(userId);
  };

  return { kind, isSetUp, checkOwner, forget };
}
