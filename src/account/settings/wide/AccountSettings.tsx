import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { InfoIcon } from '@/icons/InfoIcon';
import { LockIcon } from '@/icons/LockIcon';
import { LogoutIcon } from '@/icons/LogoutIcon';
import { NotificationsIcon } from '@/icons/NotificationsIcon';
import { ProfileIcon } from '@/icons/ProfileIcon';
import { SettingsIcon } from '@/icons/SettingsIcon';
import { StarOutlineIcon } from '@/icons/StarOutlineIcon';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';
import { Button } from '@/ui/buttons/Button';
import { AccountScreen } from '@/ui/page/AccountScreen';
import { Text } from '@/ui/text/Text';
import { showDeleteAccountDialog } from '../../leaving/deleteAccount';
import { AppVersion } from '../AppVersion';
import { AvatarHeader } from '../AvatarHeader';
import { AccountProfileForm } from '../forms/AccountProfileForm';
import { GeneralInfoForm } from '../forms/GeneralInfoForm';
import { NotificationsForm } from '../forms/NotificationsForm';
import { PrivacyForm } from '../forms/PrivacyForm';
import { SettingStore } from '../SettingStore';
import { useSettings } from '../useSettings';
import { ApplicationForm } from './ApplicationForm';
import { InterestsForm } from './InterestsForm';
import { SettingsSection } from './SettingsSection';
import './AccountSettings.css';

const confirmLogout = () => ModalStore.setDialog('LogoutDialog', { onPress: AppShellStore.clearStorage });

/**
 * Tracks which sections are open. Kept by the page, because the sections are remounted when a tablet is
 * rotated.
 */
function useSections() {
  const [openTitles, setOpen] = useState<readonly TextKey[]>([]);
  return (title: TextKey) => ({
    title,
    isOpen: openTitles.includes(title),
    onToggle: (isOpen: boolean) =>
      setOpen((titles) => [...titles.filter((one) => one !== title), ...(isOpen ? [title] : [])]),
  });
}

const AccountSettings = observer(function AccountSettings() {
  const { updateAccount, updateInterests, updateSettings } = SettingStore;
  const section = useSections();
  return (
    <AccountScreen tab="settings" {...useSettings()}>
      <div className="AccountSettings">
        <AvatarHeader />
        <SettingsSection
          {...section('AccountSettings.accountTitle')}
          Icon={ProfileIcon}
          onSave={updateAccount}
        >
          <AccountProfileForm />
        </SettingsSection>
        <SettingsSection {...section('AccountSettings.genericTitle')} Icon={InfoIcon} onSave={updateAccount}>
          <GeneralInfoForm />
        </SettingsSection>
        <SettingsSection
          {...section('AccountSettings.interestsTitle')}
          Icon={StarOutlineIcon}
          onSave={updateInterests}
        >
          <InterestsForm />
        </SettingsSection>
        <SettingsSection
          {...section('AccountSettings.privacyTitle')}
          Icon={LockIcon}
          onSave={updateSettings}
          footer={
            <>
              {ModalStore.has('password') && (
                <Button
                  title="AccountSettings.change"
                  lower
                  outline
                  onPress={() => ModalStore.pending('password')}
                />
              )}
              <Text id="AccountSettings.read" inject={['AccountSettings.privacyPolicy']} link="pp" />
            </>
          }
        >
          <PrivacyForm />
        </SettingsSection>
        <SettingsSection
          {...section('AccountSettings.notificationsTitle')}
          Icon={NotificationsIcon}
          onSave={updateSettings}
        >
          <NotificationsForm />
        </SettingsSection>
        <SettingsSection
          {...section('AccountSettings.appTitle')}
          Icon={SettingsIcon}
          onSave={updateSettings}
          footer={
            <>
              <p>
                <Text id="AccountSettings.version" />{' '}
                <strong>
                  <AppVersion />
                </strong>
              </p>
              <Button
                title="AccountSettings.delete"
                lower
                outline
                color="red"
                onPress={showDeleteAccountDialog}
              />
            </>
          }
        >
          <ApplicationForm />
        </SettingsSection>
        <SettingsSection {...section('AccountSettings.exitTitle')} Icon={LogoutIcon}>
          <Text id="AccountSettings.exitDesc" color="red" />
          <Button title="AccountSettings.exitButton" lower color="red" onPress={confirmLogout} />
        </SettingsSection>
      </div>
    </AccountScreen>
  );
});

export default AccountSettings;
