import { Translate } from '@/i18n/Translate';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { VerticalStepper } from '@/ui/page/VerticalStepper';
import { MigrationStore } from './MigrationStore';

const steps = ([1, 2, 3] as const).map((label) => ({
  label,
  description: <Translate name={`MigrateNetflix.Details.list.description_${label}`} />,
}));

export const MigrateNetflixDetails = () => (
  <>
    <h2>
      <Translate name="MigrateNetflix.title" />
    </h2>
    <p>
      <Translate name="MigrateNetflix.Details.description" />
    </p>
    <h3>
      <Translate name="MigrateNetflix.Details.list.title" />
    </h3>
    <VerticalStepper items={steps} />
    <FlatButton variant="contained" fullWidth onClick={() => MigrationStore.set('step', 'selection')}>
      <Translate name="continue" />
    </FlatButton>
  </>
);
