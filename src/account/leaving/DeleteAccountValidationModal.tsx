import { observer } from 'mobx-react-lite';
import type { FormEvent } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { PhoneDeviceIcon } from '@/icons/PhoneDeviceIcon';
import { ResendLink } from '@/kit/buttons/ResendLink';
import { useAction } from '@/kit/buttons/useAction';
import { TextField } from '@/kit/fields/TextField';
import { notRecorded } from '@/kit/notRecorded';
import { codeMaybeSentText } from '@/services/failureText';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { DeletionCode } from './DeletionCode';
import { askForDeleteAccount, type CodeRequest, verifyAndDeleteUser } from './deleteAccount';

const CODE_LENGTH = 5;
const RESEND_SECONDS = 30;

const DeleteAccountValidationModal = observer(function DeleteAccountValidationModal() {
  const { code } = DeletionCode;
  const { pinProvider }: CodeRequest = ModalStore.params.deleteAccountValidationModal;
  const { cellphone, email } = UserStore.user;
  const confirm = useAction(() => verifyAndDeleteUser(code));
  const isComplete = code.length === CODE_LENGTH;

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isComplete) void confirm.run();
  };

  return (
    <Modal
      target="deleteAccountValidationModal"
      title="DeleteAccountValidationModal.title"
      image={<PhoneDeviceIcon color="primary" />}
      closable
    >
      <p>
        {pinProvider ? (
          <Translate
            name="DeleteAccountValidationModal.description"
            values={{ provider: pinProvider === 'phone' ? cellphone : email }}
          />
        ) : (
          codeMaybeSentText()
        )}
      </p>
      <form noValidate onSubmit={submit} {...notRecorded}>
        <TextField
          label={LanguageStore.get('DeleteAccountValidationModal.codeField')}
          placeholder={LanguageStore.get('DeleteAccountValidationModal.codePlaceholder')}
          value={code}
          onChange={({ target }) =>
            DeletionCode.set('code', target.value.trim().slice(0, CODE_LENGTH).toUpperCase())
          }
          autoComplete="one-time-code"
          autoCapitalize="characters"
          spellCheck={false}
        />
      </form>
      <ModalButton
        title="DeleteAccountValidationModal.confirm"
        disabled={!isComplete}
        busy={confirm.isBusy}
        onPress={confirm.run}
      />
      <ResendLink time={RESEND_SECONDS} onClick={askForDeleteAccount}>
        <Translate name="DeleteAccountValidationModal.resend" />
      </ResendLink>
    </Modal>
  );
});

export default DeleteAccountValidationModal;
