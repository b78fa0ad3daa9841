import { observer } from 'mobx-react-lite';
import useSWR from 'swr';
import { Translate, translate } from '@/i18n/Translate';
import { Spinner } from '@/kit/buttons/Spinner';
import { SelectableList } from '@/kit/fields/SelectableList';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { Money } from '@/lib/Money';
import { withQuery } from '@/lib/urls';
import { fetchNetwork } from '@/services/fetchers';
import { readPlans, type ServicePlan } from '@/services/groups/catalogue';
import { NotFound } from '@/ui/lists/NotFound';
import { MigrationStore } from './MigrationStore';
import { StepTitle } from './StepTitle';

const PLANS_PATH = withQuery('/sharingServices/plans', { tag: 'netflix', onlyActivable: true });

const Price = observer(function Price({ price, duration }: ServicePlan) {
  if (!price) return null;
  return (
    <>
      <b>{Money.toString(price)}</b>
      {duration === 'MONTHLY' && `/${translate('MigrateNetflix.SelectPlan.month').charAt(0)}`}
    </>
  );
});

const fetchPlans = async (path: string) => readPlans(await fetchNetwork<object | null>(path));

function MigrateNetflixPlanList() {
  const { data: plans, error, mutate } = useSWR(PLANS_PATH, fetchPlans);
  if (!plans)
    return error ? <ConnectionError failure={error} onPress={() => mutate()} /> : <Spinner size={40} />;
  if (plans.length === 0) return <NotFound />;
  return (
    <SelectableList
      value=""
      options={plans.map((plan) => ({
        name: String(plan.id),
        title: plan.name,
        description: (
          <>
            <Translate
              name={`MigrateNetflix.SelectPlan.${plan.totalSlots === 1 ? 'maxUserForOne' : 'maxUser'}`}
              values={{ totalSlots: plan.totalSlots ?? '' }}
            />
            <br />
            {plan.duration && <Translate name={`MigrateNetflix.SelectPlan.duration.${plan.duration}`} />}
          </>
        ),
        external: <Price {...plan} />,
      }))}
      onChange={(name) => {
        const plan = plans.find(({ id }) => String(id) === name);
        if (plan) MigrationStore.choosePlan(plan);
      }}
    />
  );
}

export const MigrateNetflixSelectPlan = () => (
  <>
    <StepTitle title="MigrateNetflix.SelectPlan.title" onBack={() => MigrationStore.set('step', 'details')} />
    <p>
      <Translate name="MigrateNetflix.SelectPlan.description" />
    </p>
    <MigrateNetflixPlanList />
  </>
);
