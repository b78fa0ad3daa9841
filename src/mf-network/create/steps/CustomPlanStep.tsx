import { observer } from 'mobx-react-lite';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { inCents, Money } from '@/lib/Money';
import { StepPage } from '../StepPage';
import { useNextStep, useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';
import { CentsField } from './CentsField';
import './CustomPlanStep.css';

/** Minimum price, in cents. */
const MIN_CENTS = 100;
/** Maximum price for plans without a limit, in currency units, not cents. */
const MAX_PRICE = 999.99;

const periods = [
  { duration: 'MONTHLY', name: 'monthly' },
  { duration: 'ANNUAL', name: 'annual' },
] as const;

/** Asks for the price of the subscription if the plan has none. */
export const CustomPlanStep = observer(function CustomPlanStep() {
  const { t } = useWizardTexts();
  const { setError } = useMicroFrontend();
  const wizard = useWizard();
  const { goToNext } = useNextStep();
  const plan = wizard._plan;
  const { currency } = wizard._price;
  const { cents = 0, duration = plan?.duration } = wizard.draft;
  const isReady = cents >= MIN_CENTS && duration !== undefined;

  const save = () => {
    if (!isReady) return;
    const maxCents = inCents({ value: plan?.priceLimit || MAX_PRICE });
    if (cents > maxCents) {
      setError(t('Create.customPlan.Error.price', { money: Money.of(maxCents / 100, currency).toString() }));
      return;
    }
    goToNext();
  };

  return (
    <StepPage
      title={t('Create.customPlan.title')}
      onSubmit={save}
      info={{
        title: t('Create.customPlan.description.title'),
        body: t('Create.customPlan.description.body'),
      }}
    >
      <div className="CustomPlan--periods">
        {periods.map(({ duration: period, name }) => (
          <FlatButton
            key={period}
            variant={duration === period ? 'contained' : 'outlined'}
            aria-pressed={duration === period}
            disabled={Boolean(plan?.duration) && plan?.duration !== period}
            onClick={() => wizard.updateDraft({ duration: period })}
          >
            {t(`Create.customPlan.${name}`)}
          </FlatButton>
        ))}
      </div>
      <CentsField
        aria-label={t('Create.customPlan.amount')}
        currency={currency}
        value={cents}
        onChange={(typed) => wizard.updateDraft({ cents: typed })}
      />
      <FlatButton type="submit" variant="contained" fullWidth disabled={!isReady}>
        {t('Create.continue')}
      </FlatButton>
    </StepPage>
  );
});
