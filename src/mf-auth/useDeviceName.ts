import { useTexts } from './useTexts';

interface NamedDevice {
  name?: string;
  model?: string;
}

/** Returns the name that the user gave a device, or else its model. */
export function useDeviceName(): (device: NamedDevice) => string {
  const { t } = useTexts();
  const unnamed = t('LoginActivity.deviceName', { device: t('LoginActivity.unknown') });
  return ({ name, model }) => name || model || unnamed;
}
