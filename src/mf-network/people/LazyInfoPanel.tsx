import { lazyScreen } from '@/kit/lazyScreen';
import { useInfoPanelState } from './infoPanelState';
import { LazyPanel } from './LazyPanel';

const InfoPanel = lazyScreen(() => import('./InfoPanel'));

/** Lazy-loaded panel with details of a group's admin. */
export const LazyInfoPanel = () => (
  <LazyPanel isOpen={useInfoPanelState().value.open}>
    <InfoPanel />
  </LazyPanel>
);
