import { observer } from 'mobx-react-lite';
import { type FormEvent, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { ArrowBackIcon } from '@/icons/ArrowBackIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useAction } from '@/kit/buttons/useAction';
import { isEmail } from '@/kit/fields/rules';
import { TextField } from '@/kit/fields/TextField';
import { useValidation } from '@/kit/fields/useValidation';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { withoutInvisible } from '@/lib/withoutInvisible';
import { v2RecoverAccount } from '@/stores/auth/passwords';
import { useFeedback } from '@/ui/messages/useFeedback';
import './NewForgotPasswordModal.css';

const MESSAGE_TIME = 6000;

const rules = {
  email: [isEmail({ message: () => LanguageStore.get('NewForgotPasswordModal.Errors.email_not_valid') })],
};

interface Props {
  open: boolean;
  onClose: () => void;
}

const ForgotPasswordForm = observer(function ForgotPasswordForm({ onClose }: Omit<Props, 'open'>) {
  const feedback = useFeedback();
  const [email, setEmail] = useState('');
  const { isValid, errorsOf, form } = useValidation(rules, { email }, { prefix: '• ' });

  const onPressContinue = useAction(async () => {
    // `v2RecoverAccount` has shown the error. The form keeps the address for another attempt.
    const isSent = await v2RecoverAccount(email).catch(() => false);
    if (!isSent) return;
    // The dialog may have been closed meanwhile, and reopened for another address.
    if (form.current) onClose();
    const message = (
      <span>
        <Translate name="NewForgotPasswordModal.Success.first" /> <strong>{email}</strong>{' '}
        <Translate name="NewForgotPasswordModal.Success.second" />
      </span>
    );
    feedback?.showFeedback({ severity: 'success', message, duration: MESSAGE_TIME });
  });

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isValid()) void onPressContinue.run();
  };

  return (
    <form ref={form} noValidate className="NewForgotPasswordModal" onSubmit={submit}>
      <h2>
        <Translate name="NewForgotPasswordModal.title" />
      </h2>
      <TextField
        id="recovery-email"
        name="email"
        type="email"
        required
        autoFocus
        label={LanguageStore.get('NewForgotPasswordModal.placeholder')}
        autoComplete="email"
        autoCapitalize="none"
        enterKeyHint="send"
        value={email}
        onChange={({ target }) => setEmail(withoutInvisible(target.value))}
        errors={errorsOf('email')}
      />
      <FlatButton type="submit" variant="contained" color="secondary" fullWidth busy={onPressContinue.isBusy}>
        <span className="NewForgotPasswordModal--words">
          <Translate name="NewForgotPasswordModal.buttonContinue" />
        </span>
      </FlatButton>
      <FlatButton fullWidth startIcon={<ArrowBackIcon fontSize="small" />} onClick={onClose}>
        <span className="NewForgotPasswordModal--words">
          <Translate name="NewForgotPasswordModal.buttonBack" />
        </span>
      </FlatButton>
    </form>
  );
});

export default function NewForgotPasswordModal({ open, onClose }: Props) {
  return (
    <ResponsiveDialog open={open} onClose={onClose} shape="card">
      <ForgotPasswordForm onClose={onClose} />
    </ResponsiveDialog>
  );
}
