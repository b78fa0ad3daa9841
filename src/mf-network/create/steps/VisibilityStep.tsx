import { observer } from 'mobx-react-lite';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { StepPage } from '../StepPage';
import { useNextStep, useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';
import './VisibilityStep.css';

/** Public or private group. Both buttons select a value and continue; the filled one is the current value. */
export const VisibilityStep = observer(function VisibilityStep() {
  const { t } = useWizardTexts();
  const wizard = useWizard();
  const { goToNext } = useNextStep();
  const { _isPublic: isPublic } = wizard;

  const choose = (isPrivate: boolean) => {
    wizard.updateDraft({ isPrivate });
    goToNext();
  };

  return (
    <StepPage
      title={t('Create.visibility.title')}
      info={{
        title: t('Create.visibility.description.title'),
        body: t('Create.visibility.description.body'),
      }}
    >
      <div className="VisibilityStep">
        <FlatButton
          variant={isPublic ? 'outlined' : 'contained'}
          disabled={wizard.apiData?.hasFreeMonths}
          onClick={() => choose(true)}
        >
          {t('Create.visibility.private')}
        </FlatButton>
        <FlatButton variant={isPublic ? 'contained' : 'outlined'} onClick={() => choose(false)}>
          {t('Create.visibility.public')}
        </FlatButton>
      </div>
      {!wizard.isCustom && !wizard.apiData?.hasFreeMonths && (
        <p className="StepPage--text">{t('Create.visibility.info')}</p>
      )}
    </StepPage>
  );
});
