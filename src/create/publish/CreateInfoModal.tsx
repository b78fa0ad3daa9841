import { observer } from 'mobx-react-lite';
import { ChatStoreHolder } from '@/groups/chat/ChatStoreHolder';
import { ChatIllustration } from '@/icons/ChatIllustration';
import { useAction } from '@/kit/buttons/useAction';
import { inTime } from '@/lib/inTime';
import { dispatchPixel } from '@/services/pixel';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Form, type FormEntry } from '@/ui/fields/Form';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { CreateStore } from '../CreateStore';
import { isStillHere, openNewGroup, tellGroupCreated } from './openNewGroup';

const LONGEST_MESSAGE = 1024;
/** The chat keeps what it couldn't take by then. */
const LONGEST_WAIT_MS = 10_000;

const field: FormEntry = {
  form: 'input',
  entry: 'message',
  textarea: true,
  title: 'CreateInfoModal.message',
  placeholder: 'CreateInfoModal.messagePlaceholder',
  maxLength: LONGEST_MESSAGE,
  validator: { min: 1, max: LONGEST_MESSAGE },
};

async function publish() {
  const { message, groupTag: tag } = CreateStore;
  const isHere = isStillHere();
  const groupId = await CreateStore.publish();
  if (!groupId) return;
  // The group is open now: nothing that fails from here on may lead to a second one.
  dispatchPixel('button-click-publish-group');
  await inTime(ChatStoreHolder.sayFirst(groupId, message.trim()).catch(console.warn), LONGEST_WAIT_MS);
  void UserStore.updateFunnel('admin_post_created');
  if (UserStore.isFreeForYouActivable)
    void UserStore.sendUserTrackedDataF4U(undefined, tag, { firstMessageWritten: true, groupCreated: true });
  if (!isHere()) return;
  ModalStore.success('createInfo');
  openNewGroup(groupId, '/create-success');
  tellGroupCreated(groupId);
  void AppShellStore.showNotificationPrompt();
}

/** The last step to a new group: what its members read first. */
const CreateInfoModal = observer(function CreateInfoModal() {
  const publishing = useAction(publish);
  return (
    <Modal
      target="createInfo"
      title="CreateInfoModal.title"
      image={<ChatIllustration />}
      closable
      onClose={() => !publishing.isBusy}
    >
      <Text id="CreateInfoModal.description" />
      <Form
        id="CreateInfo"
        store={CreateStore}
        entries={[field]}
        onSubmit={publishing.run}
        onInvalid={() => ToastStore.error('Button.press')}
      />
      <ModalButton type="submit" form="CreateInfo" title="CreateInfoModal.button" busy={publishing.isBusy} />
    </Modal>
  );
});

export default CreateInfoModal;
