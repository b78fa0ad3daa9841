import { invalidate } from '@/services/sharedCache';
import { ContactStore } from '@/stores/contacts/ContactStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';

const providers = {
  FacebookModal: { connect: ContactStore.connectFacebook, field: 'facebookId' },
  GoogleModal: { connect: ContactStore.connectGoogle, field: 'googleId' },
} as const;

/** Asks whether to link the user's account with a provider's, and does it. */
export function connectAccount(radix: keyof typeof providers): void {
  const { connect, field } = providers[radix];
  const onPress = async () => {
    const dialog = ModalStore.opened('dialog');
    // Says itself why it didn't work. An account is linked all the same where nobody is known there.
    const isLinked = (await connect()) || ((await UserStore.getUserInfo()) && Boolean(UserStore.user[field]));
    if (!isLinked) return;
    invalidate('/getUserInfo');
    if (dialog.success()) ToastStore.success(`${radix}.connect`);
  };
  ModalStore.setDialog(radix, { onPress });
}
