import { useEffect, useMemo, useReducer, useRef, useState } from 'react';
import { canGoBack } from '@/device/backHandlers';
import { isNative } from '@/device/platform';
import { registeredFlag } from '@/device/registeredFlag';
import { useBackHandler } from '@/kit/overlays/useBackHandler';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { latestOnly } from '@/lib/latestOnly';
import { PhonePage } from '../PhonePage';
import { TitledHeader } from '../parts/TitledHeader';
import { useTexts } from '../useTexts';
import { ChoosePinStep } from './ChoosePinStep';
import { DeviceCodeStep } from './DeviceCodeStep';
import { DeviceRegisteredStep } from './DeviceRegisteredStep';
import {
  type DeviceRegistration,
  DeviceRegistrationContext,
  initialRegistration,
  type Step,
  useDeviceRegistration,
} from './DeviceRegistrationContext';
import { EmailNotVerifiedStep } from './EmailNotVerifiedStep';
import { IntroStep } from './IntroStep';
import { PhoneCodeStep } from './PhoneCodeStep';
import { PhoneStep } from './PhoneStep';
import { RepeatPinStep } from './RepeatPinStep';
import { useLeaveRegistration } from './useLeaveRegistration';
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

/** Previous steps for the phone's back gesture. In all other steps, the gesture leaves the registration. */
const previousSteps: Partial<Record<Step, Step>> = { 2: 1, 3: 2, 4: 1, 5: 4, email_not_verified: 2 };

function useRegistration() {
  const [registration, change] = useReducer(
    (current: DeviceRegistration, changes: Partial<DeviceRegistration>) => ({ ...current, ...changes }),
    initialRegistration,
  );
  const [attempts] = useState(latestOnly);
  useEffect(() => attempts.cancel, [attempts]);

  const actions = useMemo(
    () => ({
      move(changes: Partial<DeviceRegistration>) {
        attempts.cancel();
        change(changes);
      },
      attempt: attempts.start,
    }),
    [attempts],
  );
  return [registration, actions] as const;
}

/**
 * Handles the phone's back gesture. Without a previous step or page, the gesture opens the home page instead
 * of closing the app.
 */
function StepBackHandler({ to }: { to: Step | undefined }) {
  const leave = useLeaveRegistration();
  const [, { move }] = useDeviceRegistration();
  useBackHandler(to !== undefined || !canGoBack(), () => (to ? move({ step: to }) : leave()));
  return null;
}

function Wizard() {
  const leave = useLeaveRegistration();
  const { t } = useTexts();
  const registration = useRegistration();
  const [{ step }] = registration;
  const CurrentStep = steps[step];
  // In the last step, the device is already registered, so there is nothing to cancel.
  const isDone = step === 7;

  // Focuses each new step for screen readers, unless one of its fields already has the focus.
  const page = useRef<HTMLElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs after each change of the step
  useEffect(() => {
    if (!page.current?.contains(document.activeElement)) page.current?.focus();
  }, [step]);

  return (
    <PhonePage ref={page} tabIndex={-1}>
      <TitledHeader title={t(`PinLogin.Step${step}Title`)} onClose={isDone ? undefined : leave} />
      <DeviceRegistrationContext value={registration}>
        <StepBackHandler key={step} to={previousSteps[step]} />
        <CurrentStep />
      </DeviceRegistrationContext>
    </PhonePage>
  );
}

export default function DeviceRegistrationWizard() {
  const [isRegistered, setRegistered] = useState<boolean>();

  useEffect(() => {
    void registeredFlag.read().then(setRegistered);
  }, []);

  if (!isNative()) return <RouterRedirect to="/" />;
  if (isRegistered === undefined) return null;
  return isRegistered ? <RouterRedirect to="/pin-login" /> : <Wizard />;
}
