import { observer } from 'mobx-react-lite';
import { type FormEvent, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { logoImage } from '@/icons/logoImage';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useAction } from '@/kit/buttons/useAction';
import { LockableFields } from '@/kit/fields/LockableFields';
import { isEmail, maxLength } from '@/kit/fields/rules';
import { TextField } from '@/kit/fields/TextField';
import { useValidation } from '@/kit/fields/useValidation';
import { withoutInvisible } from '@/lib/withoutInvisible';
import { mailMaybeSentText } from '@/services/failureText';
import { recoverAccount } from '@/stores/auth/passwords';
import { ToastStore } from '@/stores/ToastStore';
import { AppLink } from '@/ui/buttons/AppLink';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import './ForgotPassword.css';

const message = () => LanguageStore.get('Regex.email');
const rules = { email: [maxLength(70, { message }), isEmail({ message })] };

interface ForgotPasswordProps {
  /** "facebook" shows the texts for users who have only logged in with Facebook so far. */
  type?: string;
}

const ForgotPassword = observer(function ForgotPassword({ type }: ForgotPasswordProps) {
  const isFacebook = type === 'facebook';
  const [email, setEmail] = useState('');
  const { isValid, errorsOf, form } = useValidation(rules, { email });

  const request = useAction(async () => {
    const isSent = await recoverAccount(email);
    if (isSent) ToastStore.success('ForgotPassword.recover');
    else if (isSent === undefined) ToastStore.warn(mailMaybeSentText());
    else ToastStore.error('ForgotPassword.recover');
  });

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isValid()) void request.run();
    else ToastStore.error('Button.press');
  };

  return (
    <main className="ForgotPassword">
      <form ref={form} noValidate onSubmit={submit}>
        <header>
          {!isFacebook && (
            <h1>
              <Translate name="ForgotPassword.title" />
            </h1>
          )}
          <img src={logoImage} width={40} height={40} alt="Mivelo" />
        </header>
        <p data-large={isFacebook || undefined}>
          <Translate name={isFacebook ? 'Error.temp.description' : 'ForgotPassword.description'} />
        </p>
        <LockableFields isLocked={request.isBusy}>
          <TextField
            name="email"
            type="email"
            required
            label={LanguageStore.get('LoginOrSignup.emailAddress')}
            placeholder={LanguageStore.get('ForgotPassword.emailPlaceholder')}
            autoComplete="email"
            autoCapitalize="none"
            enterKeyHint="send"
            value={email}
            onChange={({ target }) => setEmail(withoutInvisible(target.value))}
            errors={errorsOf('email')}
          />
        </LockableFields>
        <FlatButton type="submit" variant="contained" fullWidth busy={request.isBusy}>
          <Translate name={isFacebook ? 'Error.temp.recoverPassword' : 'ForgotPassword.button'} />
        </FlatButton>
        <AppLink to="/login">
          <Translate name="ForgotPassword.back" />
        </AppLink>
      </form>
    </main>
  );
});

export default withRouteCallback(ForgotPassword);
