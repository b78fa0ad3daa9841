import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { Dropdown } from '@/ui/fields/Dropdown';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';

/** Shows the service's groups once its plans are known: the search knows groups by them. */
async function load(tag: string, isOpen: () => boolean): Promise<void> {
  FeedStore.openService(tag);
  if (FeedStore.status.services !== 'SUCCESS') void FeedStore.getAvailableServices();
  await FeedStore.getActivableServicePlans(tag, false);
  if (isOpen()) await FeedStore.resetService();
}

const PlanFilter = observer(function PlanFilter() {
  const { plans } = FeedStore;
  if (plans.length < 2) return null;
  const all = { input: LanguageStore.get('ServiceForm.allPlans'), output: 0 };
  return (
    <Dropdown
      title="ServiceForm.plans"
      placeholder="ServiceForm.plansPlaceholder"
      store={FeedStore}
      entry="servicePlan"
      data={[...plans.map(({ id, name }) => ({ input: name, output: id })), all]}
      callback={() => void FeedStore.resetService()}
    />
  );
});

/** The groups of one service. */
const ServiceNetwork = observer(function ServiceNetwork({ tag }: { tag: string }) {
  useEffect(() => {
    let isOpen = true;
    void load(tag, () => isOpen);
    return () => {
      isOpen = false;
    };
  }, [tag]);

  const { service, serviceFull, isServiceFull, currentService } = FeedStore;
  const name = currentService.name ?? '';
  const title =
    tag === 'custom'
      ? LanguageStore.get('ServiceNetwork.custom')
      : LanguageStore.get(runtimeKey(name)) || name;
  return (
    <Screen wide title={title}>
      <PlanFilter />
      <PostList pager={service} renderEmpty={() => !isServiceFull && <Text id="FullNetwork.empty" />} />
      {isServiceFull && <PostList pager={serviceFull} />}
    </Screen>
  );
});

export default ServiceNetwork;
