import { LanguageStore } from '@/i18n/LanguageStore';
import { PaperPlaneIcon } from '@/icons/PaperPlaneIcon';
import { withoutInvisible } from '@/lib/withoutInvisible';
import { isError } from '@/services/AppError';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { Text } from '@/ui/text/Text';
import { ChatStoreHolder } from '../chat/ChatStoreHolder';
import { PostStore } from '../PostStore';
import type { OpenGroup } from '../post/OpenGroup';

const textOf = (name: 'footerDescription' | 'footerRemember') =>
  String(LanguageStore.get(`Vaultlet.JoinerEmailModal.${name}`));

/**
 * Sends the member's e-mail address to the owner. Connects to the chat first, as the owner receives the
 * address there.
 */
async function sendEmailAddress({ id, vaultlet }: OpenGroup) {
  const { store, sendMessage } = ChatStoreHolder;
  const form = ModalStore.opened('form');
  const email = withoutInvisible(vaultlet.email);
  vaultlet.set('email', email);
  const isConnected = await store.init();
  // Closing the form cancels the request.
  if (!form.isOpen()) return false;
  if (!isConnected) return ToastStore.error('Vaultlet.Store.sendJoinerEmailToAdmin');
  if (!(await vaultlet.sendJoinerEmailToAdmin())) return false;
  const parts = LanguageStore.get('Success.Vaultlet.message', [email]);
  const message = await sendMessage(id, parts.map(({ value }) => value).join(''));
  form.success();
  // The unsent message stays in the chat, where the user can send it again.
  if (isError(message)) return ToastStore.error('Vaultlet.Store.notInChat');
  return ToastStore.success('Vaultlet.Store.sendJoinerEmailToAdmin');
}

/** Asks for the member's e-mail address, as the owners of some services invite members by e-mail. */
export function openJoinerEmailModal() {
  const { group } = PostStore;
  const { title = '' } = group.post;
  ModalStore.setForm('Vaultlet.JoinerEmailModal', {
    image: <PaperPlaneIcon color="primary" />,
    inject: { title: [title], description: [title, textOf('footerDescription')] },
    store: group.vaultlet,
    entries: ['email'],
    validators: [{ min: 1, regex: 'email' }],
    forms: [
      {
        form: 'input',
        entry: 'email',
        type: 'email',
        title: 'Form.email.title',
        placeholder: 'Form.email.placeholder',
      },
    ],
    children: (
      <p>
        <Text id="Vaultlet.JoinerEmailModal.remember" color="red" />{' '}
        <Text id="Vaultlet.JoinerEmailModal.footer" inject={[title, textOf('footerRemember')]} />
      </p>
    ),
    onPress: () => sendEmailAddress(group),
  });
}
