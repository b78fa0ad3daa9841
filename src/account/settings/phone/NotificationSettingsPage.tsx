import { observer } from 'mobx-react-lite';
import { Screen } from '@/ui/page/Screen';
import { NotificationsForm } from '../forms/NotificationsForm';
import { SettingStore } from '../SettingStore';
import { useSettings } from '../useSettings';
import './phonePages.css';

/** Saves each change immediately. */
const NotificationSettingsPage = observer(function NotificationSettingsPage() {
  return (
    <Screen {...useSettings()}>
      <div className="SettingsCard">
        <NotificationsForm callback={SettingStore.updateSettings} />
      </div>
    </Screen>
  );
});

export default NotificationSettingsPage;
