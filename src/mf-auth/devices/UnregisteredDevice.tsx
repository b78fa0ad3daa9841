import { useState } from 'react';
import useSWR from 'swr';
import { registeredFlag } from '@/device/registeredFlag';
import { PencilIcon } from '@/icons/PencilIcon';
import { SettingsIcon } from '@/icons/SettingsIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { withQuery } from '@/lib/urls';
import { lazySettings } from '@/services/lazySettings';
import { useDeviceInfo } from '../useDeviceInfo';
import { useDeviceName } from '../useDeviceName';
import { useTexts } from '../useTexts';
import { ActionRow } from './ActionRow';
import { DeviceRow } from './DeviceRow';

const fetchPublicIp = async (lookupUrl: string): Promise<string> =>
  (await (await fetch(lookupUrl)).json()).ip;

/** The current phone while it isn't registered, with a button to register it. */
export function UnregisteredDevice() {
  const { t } = useTexts();
  const navigateToUrl = useNavigateToUrl();
  const name = useDeviceName()(useDeviceInfo());
  const lookupUrl =
    lazySettings.PUBLIC_IP_LOOKUP && withQuery(lazySettings.PUBLIC_IP_LOOKUP, { format: 'json' });
  const { data: ip } = useSWR(lookupUrl, fetchPublicIp);
  const [isOpen, setOpen] = useState(false);

  const register = async () => {
    setOpen(false);
    // Clears the flag, which remains if the registration was deleted on another device. With the flag,
    // `/pin-auth` would redirect to the PIN login.
    await registeredFlag.store(false);
    navigateToUrl('/pin-auth');
  };

  return (
    <DeviceRow
      name={name}
      platform="MOBILE"
      ip={ip}
      action={
        <>
          <MvIconButton aria-label={t('Devices.settings', { name })} onClick={() => setOpen(true)}>
            <SettingsIcon />
          </MvIconButton>
          <ResponsiveDialog
            open={isOpen}
            onClose={() => setOpen(false)}
            classes={{ container: 'DeviceSettings' }}
          >
            <h2>{name}</h2>
            <ActionRow icon={<PencilIcon fontSize="inherit" />} onClick={register}>
              {t('Devices.registerDevice')}
            </ActionRow>
          </ResponsiveDialog>
        </>
      }
    >
      <span className="DevicesList--notRegistered">{t('Devices.notRegistered')}</span>
    </DeviceRow>
  );
}
