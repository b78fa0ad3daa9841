import { observer } from 'mobx-react-lite';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { StepPage } from '../StepPage';
import { useNextStep, useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';
import './SlotStep.css';

/** Number of offered slots and the resulting income. */
export const SlotStep = observer(function SlotStep() {
  const { t } = useWizardTexts();
  const wizard = useWizard();
  const { goOn } = useNextStep();
  const { _slots: slots, _mostSlots: most, _serviceName: name } = wizard;
  // The promotion requires all slots to be offered.
  const fewest = wizard.known?.hasFreeMonths ? most : 1;

  return (
    <StepPage
      title={t('Create.slot.title')}
      onSubmit={goOn}
      info={{
        title: t('Create.slot.suggestion.title'),
        body: wizard._plan?.totalSlots
          ? t('Create.slot.suggestion.body', { name, count: most })
          : t('Create.slot.suggestion.devices', { name }),
      }}
    >
      <div className="SlotStep">
        <button
          type="button"
          aria-label={t('Create.slot.fewer')}
          disabled={slots <= fewest}
          onClick={() => wizard.say({ slots: slots - 1 })}
        >
          −
        </button>
        <output className="SlotStep--count">{slots}</output>
        <button
          type="button"
          aria-label={t('Create.slot.more')}
          disabled={slots >= most}
          onClick={() => wizard.say({ slots: slots + 1 })}
        >
          +
        </button>
      </div>
      <p className="StepPage--text">
        {t('Create.slot.receive')} <b>{wizard._income}</b>/{t('Create.plan.month')}
      </p>
      <FlatButton type="submit" variant="contained" fullWidth>
        {t('Create.continue')}
      </FlatButton>
    </StepPage>
  );
});
