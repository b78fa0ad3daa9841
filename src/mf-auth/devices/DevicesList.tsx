import { useState } from 'react';
import { isNative } from '@/device/platform';
import { SettingsIcon } from '@/icons/SettingsIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { useDeviceName } from '../useDeviceName';
import { useTexts } from '../useTexts';
import { DeviceRow } from './DeviceRow';
import { DeviceSettingsDrawer } from './DeviceSettingsDrawer';
import { formatTimeAgo } from './formatTimeAgo';
import type { RegisteredDevice } from './RegisteredDevice';
import { UnregisteredDevice } from './UnregisteredDevice';
import { useRegisteredDevices } from './useRegisteredDevices';
import './DevicesList.css';

/** Devices that can log in with a PIN. On phones, includes the current device even if it isn't registered. */
export function DevicesList() {
  const { t, i18n } = useTexts();
  const nameOf = useDeviceName();
  const { devices, rename, remove, isDeleting } = useRegisteredDevices();
  /** `opening` counts the openings. Used as the drawer's `key`, so that each opening mounts a new drawer. */
  const [drawer, setDrawer] = useState<{ opening: number; device: RegisteredDevice; isOpen: boolean }>();
  const isUnregistered = isNative() && !devices.some(({ isCurrent }) => isCurrent);

  if (devices.length === 0 && !isUnregistered)
    return <p className="DevicesList--none">{t('Devices.noDevice')}</p>;

  const openDrawer = (device: RegisteredDevice) =>
    setDrawer((last) => ({ opening: (last?.opening ?? 0) + 1, device, isOpen: true }));
  /** Closes the drawer of a device, unless that of another device has been opened meanwhile. */
  const closeDrawer = ({ id }: RegisteredDevice) =>
    setDrawer((last) => last && { ...last, isOpen: last.isOpen && last.device.id !== id });

  const timeOf = ({ isCurrent, lastLogin }: RegisteredDevice) => {
    if (isCurrent) return <span className="DevicesList--current">{t('Devices.currentDevice')}</span>;
    return lastLogin && <time>{formatTimeAgo(lastLogin, i18n.language)}</time>;
  };

  return (
    <>
      <ul className="DevicesList">
        {isUnregistered && <UnregisteredDevice />}
        {devices.map((device) => (
          <DeviceRow
            key={device.id}
            name={nameOf(device)}
            platform={device.platform}
            ip={device.ip}
            action={
              <MvIconButton
                aria-label={t('Devices.settings', { name: nameOf(device) })}
                onClick={() => openDrawer(device)}
              >
                <SettingsIcon />
              </MvIconButton>
            }
          >
            {timeOf(device)}
          </DeviceRow>
        ))}
      </ul>
      {drawer && (
        <DeviceSettingsDrawer
          key={drawer.opening}
          open={drawer.isOpen}
          onClose={() => closeDrawer(drawer.device)}
          device={drawer.device}
          onRename={(name) => rename(drawer.device, name)}
          onDelete={() => remove(drawer.device)}
          isDeleting={isDeleting(drawer.device)}
        />
      )}
    </>
  );
}
