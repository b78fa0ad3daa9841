import { useTexts } from './useTexts';

interface NamedDevice {
  name?: string;
  model?: string;
}

/** What a device is called: by its owner, else by its maker. */
export function useDeviceName(): (device: NamedDevice) => string {
  const { t } = useTexts();
  const unnamed = t('LoginActivity.deviceName', { device: t('LoginActivity.unknown') });
  return ({ name, model }) => name || model || unnamed;
}
