import { observer } from 'mobx-react-lite';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { OutlinedSelect } from '@/kit/fields/OutlinedSelect';
import type { RelationKind } from '@/services/groups/postFormRules';
import { StepPage } from '../StepPage';
import { useNextStep, useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';

const relations = [
  { value: 'FRIEND', name: 'friend' },
  { value: 'FAMILY', name: 'family' },
  { value: 'TEAMMATE', name: 'colleague' },
  { value: 'ROOMMATE', name: 'household' },
] as const;

/** Asks for the relation between the members if the plan doesn't define one. */
export const RelationStep = observer(function RelationStep() {
  const { t } = useWizardTexts();
  const wizard = useWizard();
  const { goToNext } = useNextStep();
  const { relation } = wizard.draft;

  return (
    <StepPage
      title={t('Create.relation.title')}
      onSubmit={goToNext}
      info={{ title: t('Create.relation.description.title'), body: t('Create.relation.description.body') }}
    >
      <OutlinedSelect<RelationKind>
        aria-label={t('Create.relation.input.placeholder')}
        placeholder={t('Create.relation.input.placeholder')}
        options={relations.map(({ value, name }) => ({ value, name: t(`Create.relation.input.${name}`) }))}
        defaultValue={relation}
        onChange={(chosen) => wizard.updateDraft({ relation: chosen })}
      />
      <FlatButton type="submit" variant="contained" fullWidth disabled={!relation}>
        {t('Create.continue')}
      </FlatButton>
    </StepPage>
  );
});
