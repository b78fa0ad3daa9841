import { useTexts } from './useTexts';

interface NamedDevice {
  name?: string;
  model?: string;
}

/** Returns a function for the display name of a device: the name given by the user, or else the model. */
export function useDeviceName(): (device: NamedDevice) => string {
  const { t } = useTexts();
  const unnamed = t('LoginActivity.deviceName', { device: t('LoginActivity.unknown') });
  return ({ name, model }) => name || model || unnamed;
}
