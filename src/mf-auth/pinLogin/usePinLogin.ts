import { useEffect, useEffectEvent, useState } from 'react';
import { readAppVersion } from '@/device/appVersion';
import { biometricLogin } from '@/device/biometricLogin';
import { registeredFlag } from '@/device/registeredFlag';
import { useAction } from '@/kit/buttons/useAction';
import { CODE_LENGTH } from '@/kit/fields/PinSlots';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { failureKind, toResult } from '@/services/AppError';
import { reasonsOf } from '@/services/failureText';
import { type AuthPayload, session } from '@/services/session';
import { postUms } from '../postUms';
import { useDeviceInfo } from '../useDeviceInfo';
import { useReportFailure } from '../useReportFailure';
import { useBiometry } from './useBiometry';

/**
 * Signs in the last user by PIN or biometrics. Allows one attempt at a time, and none after a successful one.
 */
export function usePinLogin(userId: string) {
  const { onAuthSuccess, setError } = useMicroFrontend();
  const { uuid } = useDeviceInfo();
  const { kind, isSetUp, checkOwner, forget } = useBiometry(userId);
  const reportFailure = useReportFailure();
  const [pin, setPin] = useState('');
  /** Set once the service has authorized the user. */
  const [payload, setPayload] = useState<AuthPayload>();
  const [isOffering, setOffering] = useState(false);
  const [isRemoved, setRemoved] = useState(false);

  const authorize = async (code: string) => {
    const lastLoginVersion = await readAppVersion();
    return postUms<AuthPayload>(
      '/device/authorize',
      { code, lastLoginVersion, uuid, userId },
      { noToken: true },
    );
  };

  const logIn = async (code: string) => {
    const [failure, response] = await toResult(authorize(code));
    if (!response?.token) {
      setPin('');
      const isRefused = failureKind(failure) === 'refused';
      if (isRefused && (await biometricLogin.readPin(userId)) === code) await forget();
      if (!reasonsOf(failure).includes('DEVICE_NOT_FOUND')) return reportFailure(failure);
      // From now on the user has to log in with the password.
      await registeredFlag.remove();
      return setRemoved(true);
    }
    setPayload(response);
    const isOfferDue = kind !== 'NONE' && (await biometricLogin.readPin(userId)) !== code;
    return isOfferDue ? setOffering(true) : onAuthSuccess(response);
  };

  /** Without `typedPin`, uses the PIN stored for biometric login. */
  const attempt = useAction(async (typedPin?: string) => {
    setError('');
    const code = typedPin ?? ((await checkOwner()) ? await biometricLogin.readPin(userId) : undefined);
    if (code) await logIn(code);
  });

  const startBiometricLogin = useEffectEvent(() => attempt.run());
  useEffect(() => {
    // Biometric login doesn't start by itself after a sign-out. Otherwise the user would be signed in again
    // at once, and nobody else could log in.
    if (isSetUp && !session.hasSignedOut) void startBiometricLogin();
  }, [isSetUp]);

  /** Called when the user accepts or declines biometric login. */
  const answer = useAction(async (isAllowed: boolean) => {
    setError('');
    if (isAllowed) {
      if (!(await checkOwner())) return;
      const [failure] = await toResult(biometricLogin.store({ userId, pin }));
      if (failure) return reportFailure(failure);
    }
    setOffering(false);
    if (payload) onAuthSuccess(payload);
  });

  return {
    pin,
    enter(newPin: string) {
      setPin(newPin);
      if (newPin.length === CODE_LENGTH) void attempt.run(newPin);
    },
    /** The service has no registration for this device, so PIN login is impossible. */
    isRemoved,
    kind,
    /** Undefined unless biometric login is enabled. */
    logInWithBiometrics: isSetUp ? () => attempt.run() : undefined,
    isInert: attempt.isBusy || payload !== undefined,
    offer: { isOpen: isOffering, isBusy: answer.isBusy, answer: answer.run },
  };
}
