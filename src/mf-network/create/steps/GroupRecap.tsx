import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';
import './GroupRecap.css';

const relations = {
  FAMILY: 'family',
  ROOMMATE: 'roommate',
  FRIEND: 'friend',
  TEAMMATE: 'teammate',
} as const;

function RecapList({ title, items }: { title: ReactNode; items: ReactNode[] }) {
  return (
    <section className="RecapList">
      <h3>{title}</h3>
      <ul>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the order never changes
          <li key={index}>{item}</li>
        ))}
      </ul>
    </section>
  );
}

export const GroupRecap = observer(function GroupRecap() {
  const { t } = useWizardTexts();
  const { _slots: slots, _income: money, _frequency: context, _plan: plan, _relation } = useWizard();
  const relation = _relation && relations[_relation];
  return (
    <>
      <RecapList
        title={t('Create.validation.recap.title')}
        items={[
          t('Create.validation.recap.body1', { count: slots }),
          t('Create.validation.recap.body2', { money, context }),
        ]}
      />
      <RecapList
        title={t('Create.validation.rules.title')}
        items={[
          t('Create.validation.rules.body1', { count: plan?.totalSlots || slots }),
          ...(relation ? [t(`Create.validation.rules.body2.${relation}`)] : []),
        ]}
      />
    </>
  );
});
