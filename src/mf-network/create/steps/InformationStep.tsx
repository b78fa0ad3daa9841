import { observer } from 'mobx-react-lite';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { OutlinedSelect } from '@/kit/fields/OutlinedSelect';
import { TextField } from '@/kit/fields/TextField';
import { MAX_TEXT_LENGTH, MIN_TEXT_LENGTH } from '@/services/groups/postFormRules';
import { LongTextField } from '../LongTextField';
import { StepPage } from '../StepPage';
import { useNextStep, useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';

const categories = [
  { value: 1, name: 'entertainment' },
  { value: 2, name: 'teamwork' },
  { value: 3, name: 'software' },
  { value: 4, name: 'gaming' },
] as const;

/** Title, category and description, unless defined by the plan. */
export const InformationStep = observer(function InformationStep() {
  const { t } = useWizardTexts();
  const wizard = useWizard();
  const { goToNext } = useNextStep();
  const { isCustom, hasOwnTitle, hasOwnDescription } = wizard;
  const { _title: title, _description: description } = wizard;
  const { categoryId } = wizard.draft;

  const length = description.trim().length;
  const isReady =
    (!hasOwnTitle || title.trim() !== '') &&
    (!isCustom || categoryId !== undefined) &&
    (!hasOwnDescription || (length >= MIN_TEXT_LENGTH && description.length <= MAX_TEXT_LENGTH));

  const save = () => {
    if (isReady) goToNext();
  };

  return (
    <StepPage title={t('Create.information.title')} onSubmit={save}>
      {hasOwnTitle && (
        <TextField
          label={t('Create.information.titleInput')}
          value={title}
          maxLength={MAX_TEXT_LENGTH}
          onChange={({ target }) => wizard.updateDraft({ title: target.value })}
        />
      )}
      {isCustom && (
        <OutlinedSelect
          aria-label={t('Create.information.category.placeholder')}
          placeholder={t('Create.information.category.placeholder')}
          options={categories.map(({ value, name }) => ({
            value,
            name: t(`Create.information.category.input.${name}`),
          }))}
          defaultValue={categoryId}
          onChange={(chosen) => wizard.updateDraft({ categoryId: chosen })}
        />
      )}
      {hasOwnDescription && (
        <LongTextField
          label={t('Create.information.description')}
          value={description}
          maxLength={MAX_TEXT_LENGTH}
          onChange={(text) => wizard.updateDraft({ description: text })}
        />
      )}
      <FlatButton type="submit" variant="contained" fullWidth disabled={!isReady}>
        {t('Create.continue')}
      </FlatButton>
    </StepPage>
  );
});
