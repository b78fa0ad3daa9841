import { useEffect, useEffectEvent } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { PanelPlace } from '../../people/PanelPlace';
import { useOpenSharingPreview, useSharingPreview } from './sharingPreview';

const SharingPreviewPanel = lazyScreen(() => import('./SharingPreviewPanel'));

/** Where guests look at a group before they join. */
export function SharingPreviewPlace() {
  const { post, isStray } = useSharingPreview();
  const openPreview = useOpenSharingPreview();
  const close = useEffectEvent(() => openPreview(null));

  useEffect(() => {
    if (isStray) close();
  }, [isStray]);

  return (
    <PanelPlace isOpen={post !== null}>
      <SharingPreviewPanel />
    </PanelPlace>
  );
}
