import { useState } from 'react';
import { isNative } from '@/device/platform';
import { SettingsIcon } from '@/icons/SettingsIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { useTexts } from '../useTexts';
import { DeviceRow } from './DeviceRow';
import { DeviceSettingsDrawer } from './DeviceSettingsDrawer';
import { formatTimeAgo } from './formatTimeAgo';
import type { RegisteredDevice } from './RegisteredDevice';
import { UnregisteredDevice } from './UnregisteredDevice';
import { useRegisteredDevices } from './useRegisteredDevices';
import './DevicesList.css';

/** The devices that may open the account with a PIN. The phone in hand is among them in any case. */
export function DevicesList() {
  const { t, i18n } = useTexts();
  const { devices, replace } = useRegisteredDevices();
  const [chosen, setChosen] = useState<RegisteredDevice>();
  const [isOpen, setOpen] = useState(false);
  const isMissing = isNative() && !devices.some(({ isCurrent }) => isCurrent);

  if (devices.length === 0 && !isMissing) return <p className="DevicesList--none">{t('Devices.noDevice')}</p>;

  const timeOf = ({ isCurrent, lastLogin }: RegisteredDevice) => {
    if (isCurrent) return <span className="DevicesList--current">{t('Devices.currentDevice')}</span>;
    return lastLogin && <time>{formatTimeAgo(lastLogin, i18n.language)}</time>;
  };

  return (
    <>
      <ul className="DevicesList">
        {isMissing && <UnregisteredDevice />}
        {devices.map((device) => (
          <DeviceRow
            key={device.id}
            name={device.name || device.model}
            platform={device.platform}
            ip={device.ip}
            action={
              <MvIconButton
                aria-label={t('Devices.settings', { name: device.name || device.model })}
                onClick={() => {
                  setChosen(device);
                  setOpen(true);
                }}
              >
                <SettingsIcon />
              </MvIconButton>
            }
          >
            {timeOf(device)}
          </DeviceRow>
        ))}
      </ul>
      {chosen && (
        <DeviceSettingsDrawer
          open={isOpen}
          onClose={() => setOpen(false)}
          device={chosen}
          onRename={(name) =>
            replace(devices.map((device) => (device.id === chosen.id ? { ...device, name } : device)))
          }
          onDelete={() => replace(devices.filter(({ id }) => id !== chosen.id))}
        />
      )}
    </>
  );
}
