import { Navigate } from 'react-router';
import { AccountAccess } from '../microFrontends/AccountAccess';
import { type RouteRow, RouteSwitch } from '../routing/RouteSwitch';
import { TabBarSlot } from './TabBarSlot';

/** Where somebody lands who asks for no place in particular. */
const FIRST_SCREEN = '/account/devices';

const rows: RouteRow[] = [
  { path: '/pin_auth', show: () => <Navigate to="/pin-auth" replace /> },
  {
    path: ['/pin-auth', '/account/devices', '/account/login-activity'],
    show: () => <AccountAccess />,
  },
  { plain: true, show: () => <Navigate to={FIRST_SCREEN} replace /> },
];

export const MainRoutes = () => (
  <>
    <RouteSwitch rows={rows} />
    <TabBarSlot extraPages={[FIRST_SCREEN, '/account/login-activity']} />
  </>
);
