import { observer } from 'mobx-react-lite';
import { ProfileIcon } from '@/icons/ProfileIcon';
import { SelectableList } from '@/kit/fields/SelectableList';
import { Money } from '@/lib/Money';
import type { ServicePlan } from '@/services/groups/catalogue';
import { StepPage } from '../StepPage';
import { useNextStep, useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';
import './PlanStep.css';

export const PlanStep = observer(function PlanStep() {
  const { t } = useWizardTexts();
  const wizard = useWizard();
  const { goToNext } = useNextStep();

  const optionOf = ({ id, name, totalSlots, duration, price }: ServicePlan) => ({
    name: String(id),
    title: name,
    description: (
      <>
        {totalSlots ? (
          <span className="PlanStep--people">
            <ProfileIcon fontSize="inherit" />
            {t('Create.plan.maxUser', { count: totalSlots })}
          </span>
        ) : null}
        {duration && t(`Create.plan.${duration}`, { defaultValue: '' })}
      </>
    ),
    external: price && `${Money.toString(price)}/${t('Create.plan.month').charAt(0)}`,
  });

  return (
    <StepPage title={t('Create.plan.title')}>
      <SelectableList
        options={(wizard.apiData?.plans ?? []).map(optionOf)}
        value={String(wizard.draft.planId)}
        onChange={(id) => {
          wizard.choosePlan(Number(id));
          goToNext();
        }}
      />
    </StepPage>
  );
});
