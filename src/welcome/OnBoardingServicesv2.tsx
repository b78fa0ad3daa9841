import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StripeStore } from '@/card/StripeStore';
import { FeedStore } from '@/groups/FeedStore';
import { Translate } from '@/i18n/Translate';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { RadioOffIcon } from '@/icons/RadioOffIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useAction } from '@/kit/buttons/useAction';
import { LockableFields } from '@/kit/fields/LockableFields';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { Skeleton } from '@/kit/page/Skeleton';
import { withTimeout } from '@/lib/withTimeout';
import type { SharingService } from '@/services/groups/catalogue';
import { serviceImage } from '@/services/groups/serviceImages';
import { dispatchPixel } from '@/services/pixel';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { OnBoardLayout } from '@/ui/page/OnBoardLayout';
import { SAVINGS_STEP, WELCOME_PATH } from '@/ui/page/welcomeSteps';
import { Image } from '@/ui/pictures/Image';
import { goToContacts } from './goToContacts';
import './OnBoardingServicesv2.css';

/** Services that new users know best come first, the others in the order of the catalogue. */
const featuredTags = [
  'disney_plus',
  'nintendo_switch_online',
  'google_play_music',
  'netflix',
  'apple_music',
  'spotify',
  'office_365',
  'xbox_live',
  'tidal',
];

const rank = (tag: string) => (featuredTags.includes(tag) ? featuredTags.indexOf(tag) : featuredTags.length);

const featuredFirst = (services: readonly SharingService[]): SharingService[] =>
  services.filter(({ tag }) => tag !== 'custom').sort((left, right) => rank(left.tag) - rank(right.tag));

async function saveSelection(): Promise<void> {
  dispatchPixel('click-app-welcome-continue-button');
  const { savedServices, services } = FeedStore;
  const tags = services.filter(({ save }) => save).map(({ tag }) => tag);
  void UserStore.saveInterests(tags);
  UserStore.updateOnBoarding('service_like', savedServices);
  const hasSavings = await withTimeout(UserStore.getSavings(savedServices));
  // The user may have skipped the step meanwhile.
  if (NavigationStore.route !== WELCOME_PATH) return;
  if (hasSavings === false) ToastStore.error('Error.generic', undefined, undefined, '');
  else if (hasSavings && UserStore.savings.serviceSavings.length > 0) NavigationStore.stack(SAVINGS_STEP);
  // The services have no prices, or the request has timed out.
  else goToContacts();
}

const ServiceChoice = observer(function ServiceChoice({ service }: { service: SharingService }) {
  const { name, save = false } = service;
  const SelectionIcon = save ? CheckCircleIcon : RadioOffIcon;
  return (
    <button
      type="button"
      className="ServiceChoice"
      aria-pressed={save}
      onClick={() => FeedStore.toggleService(service.tag)}
    >
      <Image uri={serviceImage(service)} className="ServiceChoice--picture" />
      <span className="ServiceChoice--name">{name}</span>
      <SelectionIcon className="ServiceChoice--mark" />
    </button>
  );
});

/** As many placeholders as fit on a phone. */
const placeholders = [1, 2, 3, 4, 5, 6, 7, 8];

/** First step of the welcome: the services that the user would like to share. */
export default observer(function OnBoardingServicesv2() {
  const { services, savedServices } = FeedStore;
  const status = FeedStore.status.services;
  const saving = useAction(saveSelection);

  useEffect(() => {
    void FeedStore.loadServices();
    // Determines the currency of the savings.
    if (!StripeStore.info) void StripeStore.getStripeInfo();
  }, []);

  return (
    <OnBoardLayout
      step={0}
      title={<Translate name="OnBoardServices.welcomeTitle" />}
      description={<Translate name="OnBoardServices.title" />}
      disabled={savedServices.length === 0}
      onClick={saving.run}
      stepperChildren={
        <FlatButton size="small" fullWidth onClick={() => void goToContacts()}>
          <Translate name="OnBoardServices.skip" />
        </FlatButton>
      }
    >
      {status === 'PENDING' && <TopProgressBar />}
      {status === 'ERROR' && <ConnectionError onPress={FeedStore.getAvailableServices} />}
      <LockableFields isLocked={saving.isBusy}>
        <div className="ServiceChoices">
          {status === 'PENDING' && placeholders.map((index) => <Skeleton key={index} height={120} />)}
          {featuredFirst(services).map((service) => (
            <ServiceChoice key={service.tag} service={service} />
          ))}
        </div>
      </LockableFields>
    </OnBoardLayout>
  );
});
