import { lazyScreen } from '@/kit/lazyScreen';
import { useInfoPanelState } from './infoPanelState';
import { PanelPlace } from './PanelPlace';

const InfoPanel = lazyScreen(() => import('./InfoPanel'));

/** Lazy-loaded panel with details of a group's admin. */
export const InfoPanelPlace = () => (
  <PanelPlace isOpen={useInfoPanelState().value.open}>
    <InfoPanel />
  </PanelPlace>
);
