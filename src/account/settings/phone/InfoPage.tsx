import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { hasPlace } from '@/kit/page/places';
import { settings } from '@/services/settings';
import { Screen } from '@/ui/page/Screen';
import { type SettingsRow, SettingsRows } from '../SettingsRows';

/** The rules, and which build this is. */
const InfoPage = observer(function InfoPage() {
  const rows: SettingsRow[] = [
    { name: 'AccountSettings.tos', to: '/rules/' },
    { name: 'AccountSettings.privacyPolicy', href: LanguageStore.links.pp },
    { name: 'AccountSettings.version', description: settings.VERSION },
  ];
  return (
    <Screen>
      <SettingsRows rows={rows.filter(({ to }) => !to || hasPlace(to))} />
    </Screen>
  );
});

export default InfoPage;
