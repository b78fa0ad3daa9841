import { createContext, useContext } from 'react';

export type Step = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 'email_not_verified';

/** What the steps of a registration know of each other. It lives in memory only. */
export interface DeviceRegistration {
  step: Step;
  /** Dial code and digits. */
  phone: string;
  pinCode: string;
}

type Changes = Partial<DeviceRegistration>;

/** Goes on with a registration. A function hears how it stands by now. */
export type Move = (changes: Changes | ((now: DeviceRegistration) => Changes)) => void;

export const firstStep: DeviceRegistration = { step: 1, phone: '', pinCode: '' };

export const DeviceRegistrationContext = createContext<readonly [DeviceRegistration, Move]>([
  firstStep,
  () => undefined,
]);

/** The registration so far, and the way to go on with it. */
export const useDeviceRegistration = () => useContext(DeviceRegistrationContext);
