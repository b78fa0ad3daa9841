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

/** Signs the last user in, by PIN or by finger: one attempt at a time, and none after it has worked. */
export function usePinLogin(userId: string) {
  const { onAuthSuccess, setError } = useMicroFrontend();
  const { uuid } = useDeviceInfo();
  const { kind, isSetUp, checkOwner, forget } = useBiometry(userId);
  const reportFailure = useReportFailure();
  const [pin, setPin] = useState('');
  /** From here on the service has let the user in. */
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
    const [failure, reply] = await toResult(authorize(code));
    if (!reply?.token) {
      setPin('');
      const isRefused = failureKind(failure) === 'refused';
      if (isRefused && (await biometricLogin.readPin(userId)) === code) await forget();
      if (!reasonsOf(failure).includes('DEVICE_NOT_FOUND')) return reportFailure(failure);
      // The next log-in is no longer by PIN.
      await registeredFlag.remove();
      return setRemoved(true);
    }
    setPayload(reply);
    const isOfferDue = kind !== 'NONE' && (await biometricLogin.readPin(userId)) !== code;
    return isOfferDue ? setOffering(true) : onAuthSuccess(reply);
  };

  /** By the typed PIN, or by the one that the owner's finger brings. */
  const attempt = useAction(async (typed?: string) => {
    setError('');
    const code = typed ?? ((await checkOwner()) ? await biometricLogin.readPin(userId) : undefined);
    if (code) await logIn(code);
  });

  const startByFinger = useEffectEvent(() => attempt.run());
  useEffect(() => {
    // Whoever has just signed out would be in again, and nobody else could get in.
    if (isSetUp && !session.hasSignedOut) void startByFinger();
  }, [isSetUp]);

  /** The user says whether the finger may stand for the PIN from now on. */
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
    enter(next: string) {
      setPin(next);
      if (next.length === CODE_LENGTH) void attempt.run(next);
    },
    /** The service knows the phone no more: no PIN opens the account here. */
    isRemoved,
    kind,
    /** Where the user has allowed it. */
    logInByFinger: isSetUp ? () => attempt.run() : undefined,
    isInert: attempt.isBusy || payload !== undefined,
    offer: { isOpen: isOffering, isBusy: answer.isBusy, answer: answer.run },
  };
}
