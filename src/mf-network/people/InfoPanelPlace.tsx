import { lazyScreen } from '@/kit/lazyScreen';
import { useInfoPanelState } from './infoPanelState';
import { PanelPlace } from './PanelPlace';

const InfoPanel = lazyScreen(() => import('./InfoPanel'));

/** Where users read about those who run groups. */
export const InfoPanelPlace = () => (
  <PanelPlace isOpen={useInfoPanelState().value.open}>
    <InfoPanel />
  </PanelPlace>
);
