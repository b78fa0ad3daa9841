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
 * Loads an overlay when it's first opened, because most visits need none. Each has its own `Suspense`, so
 * that loading a dropdown doesn't hide the form below it.
 */
function lazyOverlay(
  load: () => Promise<ComponentType>,
  fallback: ReactNode = <TopProgressBar />,
  replace?: () => Promise<boolean>,
) {
  const Layer = lazyScreen(async () => ({ default: await load() }), replace);
  const show = () => (
    <Suspense fallback={fallback}>
      <Layer />
    </Suspense>
  );
  return Object.assign(show, { preload: Layer.preload });
}

const AppSnackbar = lazyOverlay(
  () => import('../messages/AppSnackbar').then((file) => file.AppSnackbar),
  null,
);
const StandardModal = lazyOverlay(() => import('./StandardModal').then((file) => file.StandardModal));
const DialogModal = lazyOverlay(() => import('./DialogModal').then((file) => file.DialogModal));
const VersionModal = lazyOverlay(
  () => import('./VersionModal').then((file) => file.VersionModal),
  undefined,
  // If there is unsaved input, a missing file opens this very modal.
  async () => false,
);
const FormModal = lazyOverlay(() => import('../fields/FormModal').then((file) => file.FormModal));
const DropdownModal = lazyOverlay(() => import('./DropdownModal').then((file) => file.DropdownModal));

/** Overlays that any screen can open: loader, messages and shared modals. */
export const RootOverlays = observer(function RootOverlays() {
  useEffect(() => {
    const preload = () =>
      Promise.all([
        // Opens after a deployment, when its file may no longer be on the server.
        VersionModal.preload(),
        // Often opens without a click. If loaded late, it could cover what the user has opened since.
        StandardModal.preload(),
      ]);
    firstScreen.whenReady().then(preload).catch(console.warn);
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
