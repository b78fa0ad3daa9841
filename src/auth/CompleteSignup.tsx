import { observer } from 'mobx-react-lite';
import { type ChangeEvent, type FormEvent, useEffect, useRef } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useAction } from '@/kit/buttons/useAction';
import { CheckboxField } from '@/kit/fields/CheckboxField';
import { LockableFields } from '@/kit/fields/LockableFields';
import { TextField } from '@/kit/fields/TextField';
import { useValidation } from '@/kit/fields/useValidation';
import { withoutInvisible } from '@/lib/withoutInvisible';
import { dispatchPixel } from '@/services/pixel';
import type { AuthRequestOptions } from '@/stores/auth/AuthClient';
import { AppLink } from '@/ui/buttons/AppLink';
import { BirthdayField } from '@/ui/fields/BirthdayField';
import { birthdayText } from '@/ui/fields/birthday';
import { CompleteSignupForm } from './CompleteSignupForm';
import { createAccount } from './createAccount';
import { PromoCodeField } from './PromoCodeField';
import { isStateRequired, ResidenceFields, useActiveCountries } from './ResidenceFields';
import { type SignUpPayload, SignUpStore } from './SignUpStore';
import SignupPromoAlert from './SignupPromoAlert';
import './CompletionForm.css';

const PROMO_CODE_DEBOUNCE_MS = 1000;

/** Moves the focus to the new step, so that screen readers announce it. */
const focusTitle = (title: HTMLElement | null) => title?.focus({ preventScroll: true });

interface CompleteSignupProps {
  payload: SignUpPayload;
  optionalParams: AuthRequestOptions['params'];
}

/** Second step of the sign-up: personal details, promo code and terms. */
export default observer(function CompleteSignup({ payload, optionalParams }: CompleteSignupProps) {
  const { details, promoCode, promoCodeData } = SignUpStore;
  const isSocial = payload.provider !== 'INTERNAL';
  useActiveCountries();
  const hasState = isStateRequired(details.country);
  const record = {
    ...details,
    name: details.name.trim(),
    surname: details.surname.trim(),
    email: details.email.trim(),
    birthday: birthdayText(details.birthday),
  };
  const groups = [isSocial ? 'Social' : 'Normal', ...(hasState ? ['State', 'City'] : ['NoState', 'NoCity'])];
  const { isValid, errorsOf, form } = useValidation(CompleteSignupForm, record, { groups });
  const creation = useAction(() => createAccount(payload, optionalParams));

  useEffect(() => dispatchPixel('page-view-complete-registration'), []);

  const debounceTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(debounceTimer.current), []);
  const checkPromoCodeSoon = () => {
    clearTimeout(debounceTimer.current);
    debounceTimer.current = setTimeout(SignUpStore.checkPromoCode, PROMO_CODE_DEBOUNCE_MS);
  };

  const personField = (name: 'name' | 'surname' | 'email') => ({
    name,
    label: LanguageStore.get(`LoginOrSignup.Signup.${name}`),
    required: true,
    spellCheck: false,
    value: details[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => SignUpStore.fill({ [name]: target.value }),
    errors: errorsOf(name),
  });

  const submit = (event: FormEvent) => {
    event.preventDefault();
    dispatchPixel('click-app-signup-accept-button');
    if (isValid()) void creation.run();
  };

  return (
    <form ref={form} className="CompletionForm" noValidate onSubmit={submit}>
      <h1 ref={focusTitle} tabIndex={-1}>
        <Translate name="LoginOrSignup.CompleteSignup.title" />
      </h1>
      <LockableFields isLocked={creation.isBusy}>
        {isSocial && (
          <div className="CompletionForm--section">
            <TextField {...personField('name')} autoComplete="given-name" autoCapitalize="words" />
            <TextField {...personField('surname')} autoComplete="family-name" autoCapitalize="words" />
            <TextField
              {...personField('email')}
              onChange={({ target }) => SignUpStore.fill({ email: withoutInvisible(target.value) })}
              type="email"
              autoComplete="email"
              autoCapitalize="none"
              disabled={Boolean(payload.email)}
            />
          </div>
        )}
        <BirthdayField
          value={details.birthday}
          onChange={(birthday) => SignUpStore.fill({ birthday })}
          errors={errorsOf('birthday')}
        />
        <ResidenceFields
          value={details}
          onChange={(residence) => {
            if (residence.country !== details.country) checkPromoCodeSoon();
            SignUpStore.fill(residence);
          }}
          errorsOf={errorsOf}
        />
        <PromoCodeField
          value={promoCode}
          isWrong={Boolean(promoCode && details.country) && promoCodeData?.isValid === false}
          onChange={(code) => {
            SignUpStore.set('promoCode', code);
            checkPromoCodeSoon();
          }}
        />
        <div>
          <p className="CompletionForm--notice">
            <Translate name="LoginOrSignup.CompleteSignup.informativeMessage" />
          </p>
          <CheckboxField
            name="newsletter"
            checked={details.newsletter}
            onChange={({ target }) => SignUpStore.fill({ newsletter: target.checked })}
          >
            <Translate name="LoginOrSignup.CompleteSignup.checkBox" />
          </CheckboxField>
          <CheckboxField
            name="isAcceptTos"
            required
            checked={details.isAcceptTos}
            onChange={({ target }) => SignUpStore.fill({ isAcceptTos: target.checked })}
            errors={errorsOf('isAcceptTos')}
          >
            <Translate
              name="LoginOrSignup.CompleteSignup.tos"
              values={LanguageStore.links}
              // biome-ignore lint/a11y/useAnchorContent: the translation contains the link text
              // biome-ignore lint/a11y/useValidAnchor: the translation contains the address
              tags={{ Link: <a target="_blank" rel="noopener" /> }}
            />
          </CheckboxField>
        </div>
      </LockableFields>
      {promoCodeData?.isValid && <SignupPromoAlert amount={promoCodeData.amount} />}
      <FlatButton type="submit" variant="contained" fullWidth busy={creation.isBusy}>
        <Translate name="LoginOrSignup.CompleteSignup.button" />
      </FlatButton>
      <p className="CompletionForm--other">
        <Translate name="LoginOrSignup.Signup.newAccountOrLogin" />{' '}
        <AppLink to="/login">
          <Translate name="LoginOrSignup.CompleteSignup.question" />
        </AppLink>
      </p>
    </form>
  );
});
