import { lazyScreen } from '@/kit/lazyScreen';
import { useInfoPanelState } from './infoPanelState';
import { LazyPanel } from './LazyPanel';

const InfoPanel = lazyScreen(() => import('./InfoPanel'));

export function LazyInfoPanel() {
  const { value, setLocationState } = useInfoPanelState();
  return (
    <LazyPanel isOpen={value.open} close={() => setLocationState((state) => ({ ...state, open: false }))}>
      <InfoPanel />
    </LazyPanel>
  );
}
