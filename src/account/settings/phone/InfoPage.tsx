import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { Screen } from '@/ui/page/Screen';
import { AppVersion } from '../AppVersion';
import { type SettingsRow, SettingsRows } from '../SettingsRows';

const InfoPage = observer(function InfoPage() {
  const rows: SettingsRow[] = [
    { name: 'AccountSettings.tos', to: '/rules/' },
    { name: 'AccountSettings.privacyPolicy', href: LanguageStore.links.pp },
    { name: 'appVersion', description: <AppVersion /> },
  ];
  return (
    <Screen>
      <SettingsRows rows={rows.filter(({ to }) => !to || isRouteOpen(to))} />
    </Screen>
  );
});

export default InfoPage;
