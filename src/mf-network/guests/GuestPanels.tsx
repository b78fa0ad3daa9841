import { useEffect, useEffectEvent } from 'react';
import { useParameters } from '@/kit/hooks/useParameters';
import { lazyScreen } from '@/kit/lazyScreen';
import { LazyPanel } from '../people/LazyPanel';
import { useOpenSharingPreview, useSharingPreview } from './preview/sharingPreview';

const RegisterOrLoginPopup = lazyScreen(() => import('./RegisterOrLoginPopup'));
const SharingPreviewPanel = lazyScreen(() => import('./preview/SharingPreviewPanel'));

/** Panels above all guest pages: the preview of a group and the prompt to sign up. */
export function GuestPanels() {
  const { text, setParameters } = useParameters();
  const { post, isStray } = useSharingPreview();
  const openPreview = useOpenSharingPreview();
  const closePreview = () => openPreview(null);
  const removeStrayParameters = useEffectEvent(closePreview);

  useEffect(() => {
    if (isStray) removeStrayParameters();
  }, [isStray]);

  return (
    <>
      <LazyPanel isOpen={text('action') !== ''} close={() => setParameters({ action: undefined })}>
        <RegisterOrLoginPopup />
      </LazyPanel>
      <LazyPanel isOpen={post !== null} close={closePreview}>
        <SharingPreviewPanel />
      </LazyPanel>
    </>
  );
}
