import { action } from 'mobx';
import { dispatchPixel } from '@/services/pixel';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { CreateStore } from '../CreateStore';
import { openFirstMessage } from './openFirstMessage';

/** Gives the group a ready-made cover when its owner has chosen none. False when there is none for it. */
function ensureCover(): boolean {
  const { image, _covers } = CreateStore;
  if (image.file || image.link) return true;
  const link = _covers[Math.floor(Math.random() * _covers.length)];
  return link !== undefined && CreateStore.uploadCover({ link });
}

/** What the form says is right: asks for whatever is still missing, one after the other, before the group is opened. */
export const onPressPublish = action((): void => {
  // The phone check may end after somebody has left.
  if (CreateStore.status !== 'SUCCESS') return;
  dispatchPixel('click-app-create-publish-group-button');
  const { groupTag: tag, vaultletType } = CreateStore;
  if (!ensureCover()) {
    window.scrollTo({ top: 0, behavior: 'smooth' });
    ToastStore.error('ServiceForm.missingCover');
    return;
  }
  const isForYou = UserStore.canStartServiceFreeMonths;
  if (!UserStore.hasCellphone) {
    if (isForYou) void UserStore.trackFreeMonths(undefined, tag, { verifyCellphoneShowed: true });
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
