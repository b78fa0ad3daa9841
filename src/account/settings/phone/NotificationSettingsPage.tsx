import { observer } from 'mobx-react-lite';
import { SettingStore } from '@/stores/SettingStore';
import { Screen } from '@/ui/page/Screen';
import { NotificationsForm } from '../forms/NotificationsForm';
import { useSettings } from '../useSettings';
import './phonePages.css';

/** Each change is saved at once. */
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
