import { createContext, useContext } from 'react';

export type Step = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 'email_not_verified';

/** What the steps of a registration know of each other. It lives in memory only. */
export interface DeviceRegistration {
  step: Step;
  /** Dial code and digits. */
  phone: string;
  pinCode: string;
}

interface Steps {
  /** Goes on with the registration. */
  move: (changes: Partial<DeviceRegistration>) => void;
  /** Begins an attempt. The answer says whether it still counts: not once the user has left the step or tried again. */
  attempt: () => () => boolean;
}

export const firstStep: DeviceRegistration = { step: 1, phone: '', pinCode: '' };

export const DeviceRegistrationContext = createContext<readonly [DeviceRegistration, Steps]>([
  firstStep,
  { move: () => undefined, attempt: () => () => true },
]);

/** The registration so far, and the way to go on with it. */
export const useDeviceRegistration = () => useContext(DeviceRegistrationContext);
