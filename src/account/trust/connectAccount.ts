import { invalidate } from '@/services/sharedCache';
import { ContactStore } from '@/stores/contacts/ContactStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';

const providers = {
  FacebookModal: { connect: ContactStore.connectFacebook, field: 'facebookId' },
  GoogleModal: { connect: ContactStore.connectGoogle, field: 'googleId' },
} as const;

/** Asks for confirmation, then links the user's account with Facebook or Google. */
export function connectAccount(radix: keyof typeof providers): void {
  const { connect, field } = providers[radix];
  const onPress = async () => {
    const dialog = ModalStore.opened('dialog');
    // `connect` shows its own errors. It also fails when no contacts are found, although the account has been
    // linked.
    const isLinked = (await connect()) || ((await UserStore.getUserInfo()) && Boolean(UserStore.user[field]));
    if (!isLinked) return;
    invalidate('/getUserInfo');
    if (dialog.success()) ToastStore.success(`${radix}.connect`);
  };
  ModalStore.setDialog(radix, { note: 'ConnectAccount.requests', onPress });
}
