import { action } from 'mobx';
import { dispatchPixel } from '@/services/pixel';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { CreateStore } from '../CreateStore';
import { openFirstMessage } from './openFirstMessage';

/** Selects a random predefined cover if the user has chosen none. Returns false if there is none. */
function ensureCover(): boolean {
  const { image, _covers } = CreateStore;
  if (image.file || image.link) return true;
  const link = _covers[Math.floor(Math.random() * _covers.length)];
  return link !== undefined && CreateStore.uploadCover({ link });
}

/**
 * Called with a valid form. Opens the dialog for the next missing step: phone number, credentials or first
 * message.
 */
export const onPressPublish = action((): void => {
  // The user may have left the form during the phone verification.
  if (CreateStore.status !== 'SUCCESS') return;
  dispatchPixel('click-app-create-publish-group-button');
  const { groupTag: tag, vaultletType } = CreateStore;
  if (!ensureCover()) {
    window.scrollTo({ top: 0, behavior: 'smooth' });
    ToastStore.error('ServiceForm.missingCover');
    return;
  }
  const canStartFreeMonths = UserStore.canStartServiceFreeMonths;
  if (!UserStore.hasCellphone) {
    if (canStartFreeMonths) void UserStore.trackFreeMonths(undefined, tag, { verifyCellphoneShowed: true });
    ModalStore.pending('verifyPhone', 'phone_verification', {
      tag,
      onNext: onPressPublish,
    });
  } else if (vaultletType) {
    if (CreateStore._hasFreeMonths) void UserStore.trackFreeMonths(undefined, tag, { vaultletShowed: true });
    ModalStore.pending('vaultletAdmin');
  } else {
    openFirstMessage();
  }
});
