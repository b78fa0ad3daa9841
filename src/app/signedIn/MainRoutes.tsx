import { Navigate } from 'react-router';
import { rowsOf } from '../features';
import { RouteSwitch } from '../routing/RouteSwitch';
import { ModalLayer } from './ModalLayer';
import { TabBarSlot } from './TabBarSlot';

/** Where somebody lands who asks for no place in particular. */
const FIRST_SCREEN = '/account/devices';

const rows = [...rowsOf('normal'), { plain: true, show: () => <Navigate to={FIRST_SCREEN} replace /> }];

export const MainRoutes = () => (
  <>
    <RouteSwitch rows={rows} />
    <TabBarSlot extraPages={[FIRST_SCREEN, '/account/login-activity']} />
    <ModalLayer table="normal" />
  </>
);
