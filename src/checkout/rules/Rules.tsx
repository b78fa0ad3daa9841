import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FeedStore } from '@/groups/FeedStore';
import { FeatureTexts } from '@/i18n/FeatureTexts';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { sharingRulesOf } from '@/services/groups/sharingRules';
import { FaqList } from '@/ui/lists/FaqList';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { ServiceRules } from './ServiceRules';
import texts from './texts';

const RuleList = observer(function RuleList({ tag }: { tag: string | undefined }) {
  const status = FeedStore.status.services;
  const title = useIsWide() ? <Text id="Rules.title" /> : undefined;
  useEffect(() => {
    void FeedStore.loadServices();
  }, []);

  if (status !== 'SUCCESS') {
    const failure = status === 'ERROR' || undefined;
    return <Screen title={title} isLoading failure={failure} onRetry={FeedStore.getAvailableServices} />;
  }
  const services = FeedStore.services.filter((service) => sharingRulesOf(service.tag));
  return (
    <Screen title={title}>
      <FaqList
        key={tag}
        faqs={services.map((service) => ({ title: service.name, tag: service.tag }))}
        renderContent={(service) => <ServiceRules tag={service.tag} />}
        open={tag}
      />
    </Screen>
  );
});

/** Sharing rules of all services. Expands the service in the URL. */
const Rules = (params: { tag: string | undefined }) => (
  <>
    <FeatureTexts of={texts} />
    <RuleList {...params} />
  </>
);

export default Rules;
