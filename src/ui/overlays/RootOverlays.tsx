import { observer } from 'mobx-react-lite';
import { type ComponentType, type ReactNode, Suspense, useEffect } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { firstScreen } from '@/lib/firstScreen';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';
import { SnackbarStore } from '@/stores/SnackbarStore';
import { LoaderOverlay } from '../messages/LoaderOverlay';
import { Toast } from '../messages/Toast';
import { TopProgressBar } from '../messages/TopProgressBar';

/**
 * Most visits open none of them: the code of each comes when it is first opened. Each waits for its own, so that a
 * dropdown that opens over a form doesn't take the form away meanwhile.
 */
function whenOpened(load: () => Promise<ComponentType>, fallback: ReactNode = <TopProgressBar />) {
  const Layer = lazyScreen(async () => ({ default: await load() }));
  const show = () => (
    <Suspense fallback={fallback}>
      <Layer />
    </Suspense>
  );
  return Object.assign(show, { preload: Layer.preload });
}

const AppSnackbar = whenOpened(
  () => import('../messages/AppSnackbar').then((file) => file.AppSnackbar),
  null,
);
const StandardModal = whenOpened(() => import('./StandardModal').then((file) => file.StandardModal));
const DialogModal = whenOpened(() => import('./DialogModal').then((file) => file.DialogModal));
const VersionModal = whenOpened(() => import('./VersionModal').then((file) => file.VersionModal));
const FormModal = whenOpened(() => import('../fields/FormModal').then((file) => file.FormModal));
const DropdownModal = whenOpened(() => import('./DropdownModal').then((file) => file.DropdownModal));

/** What stands above every screen: the loader, the messages and the modals that any screen can fill. */
export const RootOverlays = observer(function RootOverlays() {
  useEffect(() => {
    const bring = () =>
      Promise.all([
        // When it is needed, its file may be gone.
        VersionModal.preload(),
        // Many of its messages open by themselves: late, they would cover what somebody has opened.
        StandardModal.preload(),
      ]);
    firstScreen.whenReady().then(bring).catch(console.warn);
  }, []);

  return (
    <>
      <LoaderOverlay />
      <Toast />
      {SnackbarStore.count > 0 && <AppSnackbar />}
      {ModalStore.isPending('standard') && <StandardModal />}
      {ModalStore.isPending('dialog') && <DialogModal />}
      {ModalStore.isPending('version') && <VersionModal />}
      {ModalStore.isPending('form') && <FormModal />}
      {AppShellStore.dropdown.visible && <DropdownModal />}
    </>
  );
});
