import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import useSWR from 'swr';
import { FeedStore } from '@/groups/FeedStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { GiftIllustration } from '@/icons/GiftIllustration';
import { SelectField } from '@/kit/fields/SelectField';
import { useParameters } from '@/kit/hooks/useParameters';
import { urlPath } from '@/lib/urls';
import { DEFAULT_TIMEOUT_MS } from '@/lib/withTimeout';
import { PromoTag } from '@/services/groups/PromoToken';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { pluralKey } from '../pluralKey';
import './FreeMonthsLanding.css';

async function loadPromotion(tag: string): Promise<true> {
  const results = await Promise.all([FeedStore.loadServices(), UserStore.getFreeMonths()]);
  if (results.includes(false)) throw new Error("Can't load the promotion");
  // The report of a campaign link reloads the promotion, which cancels the request above.
  await when(() => UserStore.user.f4e !== undefined, { timeout: DEFAULT_TIMEOUT_MS });
  if (tag) UserStore.followServiceFreeMonths(FeedStore.serviceByTag(tag).id);
  return true;
}

function startPromotion(tag: string) {
  if (!tag) {
    ToastStore.error('ContactNetwork.Header.serviceSelection');
    return;
  }
  if (UserStore.canStartServiceFreeMonths)
    void UserStore.trackFreeMonths(undefined, tag, { clickedOnActivatePromo: true });
  NavigationStore.stack(urlPath`/create/${tag}?promo=${PromoTag.FREE_MONTHS}`);
}

/** The `name` of some services is a translation key. Custom groups have their own translation. */
const serviceName = ({ tag, name }: { tag: string; name: string }) =>
  LanguageStore.get(tag === 'custom' ? 'F4E.Landing.header.right.custom' : runtimeKey(name)) || name;

const Terms = () => (
  <p className="FreeMonthsLanding--terms">
    <Text id="F4E.Landing.footer" inject={['F4E.Landing.tos']} link="freeMonths" />
  </p>
);

const Steps = ({ months }: { months: number | undefined }) => (
  <section className="FreeMonthsLanding--steps">
    <h2>
      <Text id="F4E.Landing.body.title" />
    </h2>
    <ol>
      <li>
        <Text id="F4E.Landing.body.step.1.content" />
      </li>
      <li>
        <Text id="F4E.Landing.body.step.2.content" />
      </li>
      <li>
        <Text id={`F4E.Landing.body.step.3.Content.${pluralKey(months)}`} inject={[months || '']} />
      </li>
    </ol>
  </section>
);

/** Form that starts the promotion: the user selects a service for the first group. */
const StartForm = observer(function StartForm({ tag }: { tag: string }) {
  // Read on each render: a campaign link may add the promotion after the page has loaded.
  const tags = tag ? [tag] : Object.values(UserStore.user.f4e?.details?.serviceGroupTag ?? {});
  const services = FeedStore.services.filter((one) => one.canCreate && tags.includes(one.tag));
  const [selectedTag, setSelectedTag] = useState(tag);
  const serviceTag = services.find((one) => one.tag === selectedTag)?.tag ?? '';
  return (
    <section className="FreeMonthsLanding--start">
      <h2>
        <Text id="F4E.Landing.header.right.title" />
      </h2>
      <SelectField
        labelTitle={<Text id="F4E.Landing.header.right.service" />}
        value={serviceTag}
        items={services
          .map((one) => ({ value: one.tag, label: serviceName(one) }))
          // By tag, so that the order is the same in all languages.
          .sort((left, right) => left.value.localeCompare(right.value))}
        onChange={({ target }) => setSelectedTag(target.value)}
      />
      <Button
        title="F4E.Landing.header.right.button"
        color="red"
        fullWidth
        onPress={() => startPromotion(serviceTag)}
      />
    </section>
  );
});

/**
 * Landing page of the promotion "Free for you": owners of a first group get free months if they keep it full.
 * The query parameter `path` preselects a service.
 */
const FreeMonthsLanding = observer(function FreeMonthsLanding() {
  const tag = useParameters().text('path');
  const { data, error, mutate, isValidating } = useSWR(`free months ${tag}`, () => loadPromotion(tag), {
    suspense: false,
    dedupingInterval: 0,
    revalidateOnFocus: false,
    shouldRetryOnError: false,
  });
  // The offered number of months is only valid for this visit.
  useEffect(() => () => UserStore.set('offeredFreeMonths', undefined), []);

  if (!data)
    return <Screen isLoading failure={Boolean(error)} onRetry={() => mutate()} isRetrying={isValidating} />;
  const { f4e } = UserStore.user;
  const months = UserStore.offeredFreeMonths ?? UserStore.serviceFreeMonths ?? f4e?.details?.redeemCount;
  const isAvailable = f4e?.activable || UserStore.canStartServiceFreeMonths;
  if (!isAvailable)
    return (
      <Screen>
        <div className="FreeMonthsLanding--over">
          <GiftIllustration />
          <h2>
            <Text id={`F4E.Landing.over.${UserStore.user.postCreated ? 'title' : 'titleWithoutGroup'}`} />
          </h2>
          <Button title="F4E.Landing.over.button" onPress={() => NavigationStore.stack('/create')} />
        </div>
      </Screen>
    );
  return (
    <Screen wide>
      <div className="FreeMonthsLanding">
        <header className="FreeMonthsLanding--hero">
          <h2>
            <Text id={`F4E.Landing.header.left.Title.${pluralKey(months)}`} inject={[months || '']} />
          </h2>
          <StartForm tag={tag} />
        </header>
        <Terms />
        <Steps months={months} />
      </div>
    </Screen>
  );
});

export default FreeMonthsLanding;
