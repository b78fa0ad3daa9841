import { useEffect } from 'react';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { focusPage } from '@/kit/focusPage';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { toResult } from '@/services/AppError';
import { mailMaybeSentText } from '@/services/failureText';
import { sendVerificationEmail } from '@/services/phoneNumber';
import { StepPage } from '../StepPage';
import { usePhoneNumber, usePhoneTexts } from '../usePhoneNumber';

interface EmailNotVerifiedProps {
  /** Requests the phone code again. */
  onRetry: () => unknown;
  isBusy: boolean;
}

/** Shown when the API refuses to send a code because the user's e-mail address isn't verified. */
export function EmailNotVerified({ onRetry, isBusy }: EmailNotVerifiedProps) {
  const { t } = usePhoneTexts();
  const { report } = usePhoneNumber();
  const { setError } = useMicroFrontend();

  // Focuses the page, since the focused button of the previous step is unmounted.
  useEffect(focusPage, []);

  const resend = async () => {
    const [failure, mailStatus] = await toResult(sendVerificationEmail());
    if (mailStatus === 'open') setError(mailMaybeSentText());
    if (failure) report(failure, 'Create.email.resendError');
  };

  return (
    <StepPage title={t('Create.email.title')} text={t('Create.email.description')}>
      <FlatButton variant="contained" fullWidth busy={isBusy} onClick={onRetry}>
        {t('Create.email.tryAgainButton')}
      </FlatButton>
      <FlatButton fullWidth onClick={resend}>
        {t('Create.email.resendButton')}
      </FlatButton>
    </StepPage>
  );
}
