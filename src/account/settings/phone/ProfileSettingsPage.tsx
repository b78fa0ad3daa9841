import { observer } from 'mobx-react-lite';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/page/Screen';
import { AvatarHeader } from '../AvatarHeader';
import { AccountProfileForm } from '../forms/AccountProfileForm';
import { GeneralInfoForm } from '../forms/GeneralInfoForm';
import { SettingStore } from '../SettingStore';
import { useSettings } from '../useSettings';
import './phonePages.css';

const ProfileSettingsPage = observer(function ProfileSettingsPage() {
  return (
    <Screen {...useSettings()}>
      <AvatarHeader />
      <div className="SettingsCard">
        <AccountProfileForm />
        <GeneralInfoForm />
      </div>
      <Button title="AccountSettingsTab.button" lower fullWidth onPress={SettingStore.updateAccount} />
    </Screen>
  );
});

export default ProfileSettingsPage;
