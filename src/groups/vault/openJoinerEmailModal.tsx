import { LanguageStore } from '@/i18n/LanguageStore';
import { PaperPlaneIcon } from '@/icons/PaperPlaneIcon';
import { isError } from '@/services/AppError';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { Text } from '@/ui/text/Text';
import { ChatStoreHolder } from '../chat/ChatStoreHolder';
import { PostStore } from '../PostStore';
import type { OpenGroup } from '../post/OpenGroup';

const textOf = (name: 'footerDescription' | 'footerRemember') =>
  String(LanguageStore.get(`Vaultlet.JoinerEmailModal.${name}`));

/** The owner reads the address in the chat: whoever isn't let into it can't tell him. */
async function send({ id, vaultlet }: OpenGroup) {
  const { store, say } = ChatStoreHolder;
  const form = ModalStore.opened('form');
  const { email } = vaultlet;
  const isConnected = await store.init();
  // Whoever has closed it has changed their mind.
  if (!form.isOpen()) return false;
  if (!isConnected) return ToastStore.error('Vaultlet.Store.sendJoinerEmailToAdmin');
  if (!(await vaultlet.sendJoinerEmailToAdmin())) return false;
  const words = LanguageStore.get('Success.Vaultlet.message', [email]);
  const message = await say(id, words.map(({ value }) => value).join(''));
  form.success();
  // The message waits in the chat, to be sent again from there.
  if (isError(message)) return ToastStore.error('Vaultlet.Store.notInChat');
  return ToastStore.success('Vaultlet.Store.sendJoinerEmailToAdmin');
}

/** Some services invite by e-mail: the owner has to know where to. */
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
      { form: 'input', entry: 'email', title: 'Form.email.title', placeholder: 'Form.email.placeholder' },
    ],
    children: (
      <p>
        <Text id="Vaultlet.JoinerEmailModal.remember" color="red" />{' '}
        <Text id="Vaultlet.JoinerEmailModal.footer" inject={[title, textOf('footerRemember')]} />
      </p>
    ),
    onPress: () => send(group),
  });
}
