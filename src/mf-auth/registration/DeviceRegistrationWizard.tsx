import { useEffect, useReducer, useRef, useState } from 'react';
import { Navigate } from 'react-router';
import { isNative } from '@/device/platform';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { PhonePage } from '../PhonePage';
import { TitledHeader } from '../parts/TitledHeader';
import { registeredFlag } from '../registeredFlag';
import { useTexts } from '../useTexts';
import { ChoosePinStep } from './ChoosePinStep';
import { DeviceCodeStep } from './DeviceCodeStep';
import { DeviceRegisteredStep } from './DeviceRegisteredStep';
import { type DeviceRegistration, DeviceRegistrationContext, firstStep } from './DeviceRegistrationContext';
import { EmailNotVerifiedStep } from './EmailNotVerifiedStep';
import { IntroStep } from './IntroStep';
import { PhoneCodeStep } from './PhoneCodeStep';
import { PhoneStep } from './PhoneStep';
import { RepeatPinStep } from './RepeatPinStep';
import './DeviceRegistrationWizard.css';

const steps = {
  1: IntroStep,
  2: PhoneStep,
  3: PhoneCodeStep,
  4: ChoosePinStep,
  5: RepeatPinStep,
  6: DeviceCodeStep,
  7: DeviceRegisteredStep,
  email_not_verified: EmailNotVerifiedStep,
};

const move = (current: DeviceRegistration, changes: Partial<DeviceRegistration>): DeviceRegistration => ({
  ...current,
  ...changes,
});

function Wizard() {
  const navigateToUrl = useNavigateToUrl();
  const { t } = useTexts();
  const registration = useReducer(move, firstStep);
  const [{ step }] = registration;
  const Step = steps[step];
  // The service knows the phone from here on: there is nothing left to call off.
  const isDone = step === 6 || step === 7;

  // The button that led here is gone: a screen reader goes on at the top, unless the step has a field of its own.
  const page = useRef<HTMLElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every step is a new page
  useEffect(() => {
    if (!page.current?.contains(document.activeElement)) page.current?.focus();
  }, [step]);

  return (
    <PhonePage ref={page} tabIndex={-1}>
      <TitledHeader
        title={t(`PinLogin.Step${step}Title`)}
        onClose={isDone ? undefined : () => navigateToUrl('/v2')}
      />
      <DeviceRegistrationContext value={registration}>
        <Step />
      </DeviceRegistrationContext>
    </PhonePage>
  );
}

/** Registers the phone in hand for the log-in by PIN. */
export default function DeviceRegistrationWizard() {
  const [isRegistered, setRegistered] = useState(false);

  useEffect(() => {
    void registeredFlag.read().then(setRegistered);
  }, []);

  if (!isNative()) return <Navigate to="/" replace />;
  return isRegistered ? <Navigate to="/pin-login" replace /> : <Wizard />;
}
