import { observer } from 'mobx-react-lite';
import { type ComponentType, type ReactNode, Suspense, useEffect } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { firstScreen } from '@/lib/firstScreen';
import { ScreenLoadError } from '@/lib/ScreenLoadError';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';
import { SnackbarStore } from '@/stores/SnackbarStore';
import { LoaderOverlay } from '../messages/LoaderOverlay';
import { Toast } from '../messages/Toast';
import { TopProgressBar } from '../messages/TopProgressBar';
import { FailedOverlay, type OverlayName } from './FailedOverlay';

/**
 * Loads an overlay when it's first opened, because most visits need none. Each has its own `Suspense`, so
 * that loading a dropdown doesn't hide the form below it. If the code of an overlay with a `name` can't be
 * loaded, it closes and the page stays usable.
 */
function lazyOverlay(
  load: () => Promise<{ default: ComponentType }>,
  name?: OverlayName,
  fallback: ReactNode = <TopProgressBar isFixed />,
  replaceIfOutdated?: () => Promise<boolean>,
) {
  const Overlay = lazyScreen(load, replaceIfOutdated);
  const renderFailure = (failure: unknown) => {
    if (!name || !(failure instanceof ScreenLoadError)) throw failure;
    return <FailedOverlay name={name} failure={failure} />;
  };
  const renderOverlay = () => (
    <ErrorBoundary fallback={renderFailure}>
      <Suspense fallback={fallback}>
        <Overlay />
      </Suspense>
    </ErrorBoundary>
  );
  return Object.assign(renderOverlay, { preload: Overlay.preload });
}

const AppSnackbar = lazyOverlay(() => import('../messages/AppSnackbar'), undefined, null);
const StandardModal = lazyOverlay(() => import('./StandardModal'), 'standard');
const DialogModal = lazyOverlay(() => import('./DialogModal'), 'dialog');
const VersionModal = lazyOverlay(
  () => import('./VersionModal'),
  undefined,
  undefined,
  // Doesn't look for a newer build: if there is unsaved input, that would open this very modal.
  async () => false,
);
const FormModal = lazyOverlay(() => import('../fields/FormModal'), 'form');
const DropdownModal = lazyOverlay(() => import('./DropdownModal'), 'dropdown');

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
      <ErrorBoundary resetBy={String(SnackbarStore.count)}>
        {SnackbarStore.count > 0 && <AppSnackbar />}
      </ErrorBoundary>
      {ModalStore.isPending('standard') && <StandardModal />}
      {ModalStore.isPending('dialog') && <DialogModal />}
      {ModalStore.isPending('version') && <VersionModal />}
      {ModalStore.isPending('form') && <FormModal />}
      {AppShellStore.dropdown.visible && <DropdownModal />}
    </>
  );
});
