import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Screen } from '@/ui/page/Screen';
import { PrivacyForm } from '../forms/PrivacyForm';
import { SettingStore } from '../SettingStore';
import { useSettings } from '../useSettings';
import './phonePages.css';

/** Saves each change immediately. */
const PrivacySettingsPage = observer(function PrivacySettingsPage() {
  useEffect(() => () => void SettingStore.dropUnsavedAudiences(), []);
  return (
    <Screen {...useSettings()}>
      <div className="SettingsCard">
        <PrivacyForm callback={SettingStore.updateSettings} />
      </div>
    </Screen>
  );
});

export default PrivacySettingsPage;
