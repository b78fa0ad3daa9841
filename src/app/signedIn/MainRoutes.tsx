import { Navigate } from 'react-router';
import { FramedRoutes } from './FramedRoutes';

/** Where somebody lands who asks for no place in particular. */
const FIRST_SCREEN = '/account/devices';

export const MainRoutes = () => (
  <FramedRoutes
    table="normal"
    fallback={{ plain: true, hasNavBar: true, show: () => <Navigate to={FIRST_SCREEN} replace /> }}
  />
);
