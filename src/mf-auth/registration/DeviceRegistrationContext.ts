import { createContext, useContext } from 'react';

export type Step = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 'email_not_verified';

/** State shared by the steps of the registration. Kept in memory only, because it contains the PIN. */
export interface DeviceRegistration {
  step: Step;
  /** With dial code. */
  phone: string;
  pinCode: string;
}

interface RegistrationActions {
  /** Changes the state, e.g. to open another step, and cancels the current attempt. */
  move: (changes: Partial<DeviceRegistration>) => void;
  /**
   * Starts an attempt. Returns a function that checks whether the attempt is still current. It no longer is
   * once the user has left the step or tried again.
   */
  attempt: () => () => boolean;
}

export const initialRegistration: DeviceRegistration = { step: 1, phone: '', pinCode: '' };

export const DeviceRegistrationContext = createContext<readonly [DeviceRegistration, RegistrationActions]>([
  initialRegistration,
  { move: () => undefined, attempt: () => () => true },
]);

export const useDeviceRegistration = () => useContext(DeviceRegistrationContext);
