import { logoImage } from '@/icons/logoImage';
import { AppShellStore } from '@/stores/AppShellStore';
import { Button } from '@/ui/buttons/Button';
import type { RouteTable } from '@/ui/page/Feature';
import { Text } from '@/ui/text/Text';
import { FramedRoutes } from './FramedRoutes';
import './RestrictedRoutes.css';

interface Props {
  reason: 'Error.FeatureNotSupported' | 'Error.MustPayout';
}

/** Says why the app is closed to the user, wherever they want to go. */
const Closed = ({ reason }: Props) => (
  <main className="RestrictedRoutes">
    <img src={logoImage} width="56" height="56" alt="" />
    <Text id={reason} />
    <Button title="HeaderClassic.avatarMenu.logout" outline onPress={AppShellStore.clearStorage} />
  </main>
);

/** For somebody to whom most of the app is closed for now. */
export const RestrictedRoutes = ({ table, reason }: Props & { table: RouteTable }) => (
  <FramedRoutes
    table={table}
    fallback={{ plain: true, isBare: true, show: () => <Closed reason={reason} /> }}
  />
);
