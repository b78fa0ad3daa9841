import { observer } from 'mobx-react-lite';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { StepPage } from '../StepPage';
import { useNextStep, useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';
import './SlotStep.css';

export const SlotStep = observer(function SlotStep() {
  const { t } = useWizardTexts();
  const wizard = useWizard();
  const { goToNext } = useNextStep();
  const { _slots: slots, _maxSlots: max, _serviceName: name } = wizard;
  // The promotion requires all slots to be offered.
  const min = wizard.apiData?.hasFreeMonths ? max : 1;

  return (
    <StepPage
      title={t('Create.slot.title')}
      onSubmit={goToNext}
      info={{
        title: t('Create.slot.suggestion.title'),
        body: wizard._plan?.totalSlots
          ? t('Create.slot.suggestion.body', { name, count: max })
          : t('Create.slot.suggestion.devices', { name }),
      }}
    >
      <div className="SlotStep">
        <button
          type="button"
          aria-label={t('Create.slot.fewer')}
          disabled={slots <= min}
          onClick={() => wizard.updateDraft({ slots: slots - 1 })}
        >
          −
        </button>
        <output className="SlotStep--count">{slots}</output>
        <button
          type="button"
          aria-label={t('Create.slot.more')}
          disabled={slots >= max}
          onClick={() => wizard.updateDraft({ slots: slots + 1 })}
        >
          +
        </button>
      </div>
      <p className="StepPage--text">
        {t('Create.slot.receive')} <b>{wizard._income}</b>/
        {t(wizard._frequency === 'annual' ? 'Create.plan.year' : 'Create.plan.month')}
      </p>
      <FlatButton type="submit" variant="contained" fullWidth>
        {t('Create.continue')}
      </FlatButton>
    </StepPage>
  );
});
