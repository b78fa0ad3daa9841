import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PhoneDeviceIcon } from '@/icons/PhoneDeviceIcon';
import { useAction } from '@/kit/buttons/useAction';
import { notRecorded } from '@/kit/notRecorded';
import { forgetDraft, openDraft } from '@/kit/savedDraft';
import { AuthStore } from '@/stores/auth/AuthStore';
import { IBAN_CODE_LENGTH, verifyIbanCode } from '@/stores/auth/ibanCode';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Form } from '@/ui/fields/Form';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { FinancialApi } from '../../FinancialApi';
import { UNCONFIRMED_ACCOUNT, type UnconfirmedAccount } from './UnconfirmedAccount';

const forgetCode = () => AuthStore.set('ibanCode', '');

/** Saving the same token again sends a new code. */
async function resend() {
  forgetCode();
  try {
    if (AuthStore.ibanToken) await FinancialApi.saveBankAccount(AuthStore.ibanToken.id);
    ToastStore.info('VerifyIBANModal.newCode');
  } catch (failure) {
    ToastStore.failure(failure, 'VerifyIBANModal.newCode');
  }
}

/** Asks for the code from the text message. Until it is confirmed, no money is sent to a new bank account. */
const VerifyIbanModal = observer(function VerifyIbanModal() {
  useEffect(() => {
    forgetCode();
    const account = { token: AuthStore.ibanToken, askedAt: Date.now() };
    openDraft<UnconfirmedAccount>(UNCONFIRMED_ACCOUNT).keep(account);
    return () => {
      forgetCode();
      forgetDraft(UNCONFIRMED_ACCOUNT);
    };
  }, []);
  const confirm = useAction(verifyIbanCode);

  return (
    <Modal
      target="verifyIban"
      title="VerifyIBANModal.title"
      image={<PhoneDeviceIcon color="primary" />}
      closable
    >
      <Text id="VerifyIBANModal.descriptionCode" inject={[UserStore.user.cellphone ?? '']} />
      <div {...notRecorded}>
        <Form
          store={AuthStore}
          onSubmit={confirm.run}
          entries={[
            {
              form: 'input',
              entry: 'ibanCode',
              title: 'VerifyIBANModal.codeField',
              placeholder: 'VerifyIBANModal.codePlaceholder',
              textCase: 'uppercase',
              mask: 'ibanCode',
              autoComplete: 'one-time-code',
              spellCheck: false,
              validator: { min: IBAN_CODE_LENGTH },
            },
          ]}
        />
      </div>
      <div className="Modal--buttons">
        <ModalButton title="VerifyIBANModal.buttonResendCode" outline onPress={resend} />
        <ModalButton
          title="VerifyIBANModal.buttonCode"
          disabled={AuthStore.ibanCode.length < IBAN_CODE_LENGTH}
          busy={confirm.isBusy}
          onPress={confirm.run}
        />
      </div>
    </Modal>
  );
});

export default VerifyIbanModal;
