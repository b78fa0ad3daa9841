import { isRouteOpen } from '@/kit/page/openRoutes';
import { ModalStore } from '@/stores/ModalStore';
import { Screen } from '@/ui/page/Screen';
import { type SettingsRow, SettingsRows } from '../SettingsRows';

const rows: SettingsRow[] = [
  { name: 'security.password', onPress: () => ModalStore.pending('password') },
  { name: 'security.activity', to: '/account/login-activity' },
  { name: 'security.devices', to: '/account/devices' },
];

const SecurityPage = () => (
  <Screen>
    <SettingsRows rows={rows.filter(({ to }) => !to || isRouteOpen(to))} />
  </Screen>
);

export default SecurityPage;
