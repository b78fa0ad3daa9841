import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { trackPresence } from '@/device/trackPresence';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { ResendLink } from '@/kit/buttons/ResendLink';
import { useAction } from '@/kit/buttons/useAction';
import { CodeField } from '@/kit/fields/CodeField';
import { CODE_LENGTH } from '@/kit/fields/PinSlots';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { toResult } from '@/services/AppError';
import { codeMaybeSentText } from '@/services/failureText';
import { isGroupBeingCreated } from '@/services/groups/groupCreation';
import { confirmPhone, sendPhoneCode } from '@/services/phoneNumber';
import { StepPage } from '../StepPage';
import { trackCreatePress, useCreateSharingPost } from '../useCreateSharingPost';
import { usePhoneNumber, usePhoneTexts } from '../usePhoneNumber';
import { useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';

/** Verifies the phone code and creates the group. If only the creation fails, the number stays verified. */
export const CodeValidationStep = observer(function CodeValidationStep() {
  const { t } = usePhoneTexts();
  const { t: tWizard } = useWizardTexts();
  const { setError } = useMicroFrontend();
  const wizard = useWizard();
  const { cellphone, isConfirmed, report } = usePhoneNumber();
  const createSharingPost = useCreateSharingPost();
  const [code, setCode] = useState('');
  const isReady = isConfirmed || code.length === CODE_LENGTH;

  const { run: verify, isBusy: isVerifying } = useAction(async () => {
    if (!isReady) return;
    trackCreatePress();
    const isPresent = trackPresence();
    if (!isConfirmed) {
      const [failure] = await toResult(confirmPhone(cellphone, code));
      if (failure) {
        report(failure, 'Create.codeValidation.failed');
        return;
      }
      wizard.updateDraft({ confirmedPhone: cellphone });
    }
    // Creates no group if the user has gone back or left the page meanwhile.
    if (wizard._step?.name === 'code' && isPresent()) await createSharingPost();
  });
  // The user may have gone back and returned to this step while the group is being created.
  const isBusy = isVerifying || isGroupBeingCreated();

  const resend = async () => {
    setCode('');
    const [failure, codeStatus] = await toResult(sendPhoneCode(cellphone, wizard.draft.allowsWhatsApp));
    if (codeStatus === 'open') setError(codeMaybeSentText());
    if (codeStatus === 'confirmed') wizard.updateDraft({ confirmedPhone: cellphone });
    if (failure) report(failure, 'Create.codeValidation.maxRequest');
    return !failure;
  };

  if (isConfirmed) {
    return (
      <StepPage title={t('Create.codeValidation.confirmed', { cellphone })} onSubmit={verify}>
        <FlatButton type="submit" variant="contained" fullWidth busy={isBusy}>
          {tWizard('Create.createGroup')}
        </FlatButton>
      </StepPage>
    );
  }
  return (
    <StepPage
      title={t('Create.codeValidation.title')}
      text={t('Create.codeValidation.phoneNumber', { cellphone })}
      onSubmit={verify}
    >
      <CodeField
        label={t('Create.codeValidation.placeholder')}
        value={code}
        onChange={setCode}
        readsMessages
      />
      <FlatButton type="submit" variant="contained" fullWidth disabled={!isReady} busy={isBusy}>
        {t('Create.codeValidation.verify')}
      </FlatButton>
      <ResendLink time={30} onClick={resend}>
        {t('Create.codeValidation.resend')}
      </ResendLink>
    </StepPage>
  );
});
