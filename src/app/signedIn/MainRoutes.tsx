import { Onward } from '../landing/Onward';
import { FramedRoutes } from './FramedRoutes';

export const MainRoutes = () => (
  <FramedRoutes table="normal" fallback={{ plain: true, hasNavBar: true, show: () => <Onward /> }} />
);
