import { lazy } from 'react';
import { AppShellStore } from '@/shell/AppShellStore';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { type RouteRow, RouteSwitch } from '../routing/RouteSwitch';
import './RestrictedRoutes.css';

const ResetPasswordRedirection = lazy(() => import('@/auth/ResetPasswordRedirection'));

type Reason = 'Error.FeatureNotSupported' | 'Error.MustPayout';

const tableOf = (reason: Reason): RouteRow[] => [
  { path: '/reset-password', exact: true, show: () => <ResetPasswordRedirection /> },
  {
    show: () => (
      <main className="RestrictedRoutes">
        <img src="/logo.png" width="56" height="56" alt="" />
        <Text id={reason} />
        <Button title="HeaderClassic.avatarMenu.logout" outline onPress={AppShellStore.clearStorage} />
      </main>
    ),
  },
];

const tables: Record<Reason, RouteRow[]> = {
  'Error.FeatureNotSupported': tableOf('Error.FeatureNotSupported'),
  'Error.MustPayout': tableOf('Error.MustPayout'),
};

/** For somebody to whom the app is closed for now: says why. */
export const RestrictedRoutes = ({ reason }: { reason: Reason }) => <RouteSwitch rows={tables[reason]} />;
