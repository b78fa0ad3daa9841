import { lazyScreen } from '@/kit/lazyScreen';
import { useInfoPanelState } from './infoPanelState';
import { LazyPanel } from './LazyPanel';

const InfoPanel = lazyScreen(() => import('./InfoPanel'));

export const LazyInfoPanel = () => (
  <LazyPanel isOpen={useInfoPanelState().value.open}>
    <InfoPanel />
  </LazyPanel>
);
