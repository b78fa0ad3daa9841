import { useLocation } from 'react-router';
import { logoImage } from '@/icons/logoImage';
import { findRow } from '@/lib/matchRow';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { Button } from '@/ui/buttons/Button';
import type { RouteTable } from '@/ui/page/Feature';
import { Text } from '@/ui/text/Text';
import { rowsOf } from '../features';
import { Onward } from '../landing/Onward';
import { FramedRoutes } from './FramedRoutes';
import { ToastRedirect } from './ToastRedirect';
import './RestrictedRoutes.css';

const WALLET = '/account/wallet';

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

/** Whoever comes in has asked for nothing that isn't open, or for a place of before. */
function Astray({ reason }: Props) {
  const { pathname } = useLocation();
  const isWanted = pathname !== '/' && NavigationStore.canSetFrom(pathname);
  return isWanted ? <ToastRedirect message={reason} to={WALLET} /> : <Onward />;
}

/** For somebody to whom most of the app is closed for now: what is left of it begins with the wallet. */
export function RestrictedRoutes({ table, reason }: Props & { table: RouteTable }) {
  const hasWallet = findRow(rowsOf(table), WALLET) !== undefined;
  return (
    <FramedRoutes
      table={table}
      fallback={{
        plain: true,
        isBare: !hasWallet,
        hasNavBar: true,
        show: () => (hasWallet ? <Astray reason={reason} /> : <Closed reason={reason} />),
      }}
    />
  );
}
