import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CategoryIcon } from '@/icons/CategoryIcon';
import { useWizard } from './useWizard';
import { useWizardTexts } from './useWizardTexts';
import type { WizardStep } from './WizardStep';
import './WizardServiceHeader.css';

/** Header of a wizard step: the service, its promotion and the step's `titleChild`. */
export const WizardServiceHeader = observer(function WizardServiceHeader({ step }: { step: WizardStep }) {
  const { t } = useWizardTexts();
  const wizard = useWizard();
  const { _service: service, _price: price } = wizard;
  const { titleChild: TitleChild, body, noService } = step;
  const [plan = wizard._plan] = wizard.apiData?.plans ?? [];
  // Keeps the initial title. A title that follows the input could move the fields below.
  const [title] = useState(wizard._title);
  // The first step of a custom group always shows the generic title.
  const isUnnamed = wizard.isCustom && (!title || step === wizard._neededSteps[0]);
  const name = isUnnamed ? t('Create.custom.title') : title || service?.name;

  return (
    <header className="WizardServiceHeader" data-alone={!body || undefined}>
      {!noService && (
        <div className="WizardServiceHeader--service">
          <CategoryIcon variant={plan?.categoryName ?? service?.categories?.[0]} />
          {name}
        </div>
      )}
      {wizard.apiData?.hasFreeMonths && price.isPositive() && (
        <p className="WizardServiceHeader--promotion">
          {t('Create.free4ever', { money: wizard._income, context: wizard._frequency })}
        </p>
      )}
      {TitleChild && <TitleChild />}
    </header>
  );
});
