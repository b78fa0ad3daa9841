import { observer } from 'mobx-react-lite';
import { Screen } from '@/ui/page/Screen';
import { PrivacyForm } from '../forms/PrivacyForm';
import { SettingStore } from '../SettingStore';
import { useSettings } from '../useSettings';
import './phonePages.css';

/** Saves each change immediately. */
const PrivacySettingsPage = observer(function PrivacySettingsPage() {
  return (
    <Screen {...useSettings()}>
      <div className="SettingsCard">
        <PrivacyForm callback={SettingStore.updateSettings} />
      </div>
    </Screen>
  );
});

export default PrivacySettingsPage;
