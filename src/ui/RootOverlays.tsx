import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';
import { AppShellStore } from '@/shell/AppShellStore';
import { ModalStore } from '@/shell/ModalStore';
import { SnackbarStore } from '@/shell/SnackbarStore';
import { LoaderOverlay } from './LoaderOverlay';
import { Toast } from './Toast';
import { TopProgressBar } from './TopProgressBar';

// Most visits open none of them: the code of each comes when it is first opened.
const AppSnackbar = lazy(() => import('./AppSnackbar').then((file) => ({ default: file.AppSnackbar })));
const StandardModal = lazy(() => import('./StandardModal').then((file) => ({ default: file.StandardModal })));
const DialogModal = lazy(() => import('./DialogModal').then((file) => ({ default: file.DialogModal })));
const VersionModal = lazy(() => import('./VersionModal').then((file) => ({ default: file.VersionModal })));
const DropdownModal = lazy(() => import('./DropdownModal').then((file) => ({ default: file.DropdownModal })));

/** What stands above every screen: the loader, the messages and the modals that any screen can fill. */
export const RootOverlays = observer(function RootOverlays() {
  return (
    <>
      <LoaderOverlay />
      <Toast />
      <Suspense>{SnackbarStore.turn > 0 && <AppSnackbar />}</Suspense>
      <Suspense fallback={<TopProgressBar />}>
        {ModalStore.isPending('standard') && <StandardModal />}
        {ModalStore.isPending('dialog') && <DialogModal />}
        {ModalStore.isPending('version') && <VersionModal />}
        {AppShellStore.dropdown.visible && <DropdownModal />}
      </Suspense>
    </>
  );
});
