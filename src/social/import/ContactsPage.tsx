import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { requestContactsAccess } from '@/device/phoneBook';
import { isNative } from '@/device/platform';
import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { FacebookIcon } from '@/icons/FacebookIcon';
import { GoogleIcon } from '@/icons/GoogleIcon';
import { InviteMailIcon } from '@/icons/InviteMailIcon';
import { PhoneBookIcon } from '@/icons/PhoneBookIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { Spinner } from '@/kit/buttons/Spinner';
import { useGoBack } from '@/kit/page/useGoBack';
import { latestOnly } from '@/lib/latestOnly';
import { dispatchPixel } from '@/services/pixel';
import { settings } from '@/services/settings';
import { useSocialLoginPreload } from '@/stores/auth/useSocialLoginPreload';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { OnBoardLayout } from '@/ui/page/OnBoardLayout';
import { LAST_STEP } from '@/ui/page/welcomeSteps';
import { AddMoreFriendsPopup } from './AddMoreFriendsPopup';
import { isInOnboarding, labelOf, openProvider } from './findFriends';
import { type ImportProvider, type ImportSource, isAccount } from './ImportProvider';
import { connectImportProvider, hasAddedPhoneContacts } from './importService';
import { ProviderContactsStore } from './ProviderContactsStore';
import './ContactsPage.css';

interface ProviderButton {
  provider: ImportProvider;
  title: TextKey;
  icon: ReactNode;
}

const google: ProviderButton = {
  provider: 'google',
  title: 'ContactsPage.findGmailFriendsButton',
  icon: <GoogleIcon />,
};
const facebook: ProviderButton = {
  provider: 'facebook',
  title: 'ContactsPage.findFacebookFriendsButton',
  icon: <FacebookIcon />,
};
/** Only accounts for which an API key is configured. */
const accountButtons = [...(settings.GOOGLE ? [google] : []), ...(settings.FACEBOOK ? [facebook] : [])];
const phoneButtons: ProviderButton[] = [
  { provider: 'phone_book', title: 'ContactsPage.findContactsFriendsButton', icon: <PhoneBookIcon /> },
  { provider: 'invite', title: 'ContactsPage.findEmailFriendsButton', icon: <InviteMailIcon /> },
];

function warnNoContacts(provider: ImportSource, hasAdded: boolean): void {
  const values = { provider: labelOf(provider) };
  ToastStore.warn(
    hasAdded ? (
      <Translate name="ContactsPage.noContactsAvailable" values={values} />
    ) : (
      'ContactsPage.noContactsPhone'
    ),
  );
}

const clicks = latestOnly();

/**
 * Imports the contacts from a provider and opens their list, unless the user has left the page or pressed
 * another button.
 */
async function importContacts(
  provider: ImportProvider,
  withOverlay: <Result>(job: Promise<Result>) => Promise<Result>,
): Promise<void> {
  const { route } = NavigationStore;
  const isLatest = clicks.start();
  const isOnPage = () => isLatest() && NavigationStore.route === route;
  const isImported = isInOnboarding() && isAccount(provider) && ProviderContactsStore.contactsAdded[provider];
  try {
    if (!isAccount(provider) && !(await withOverlay(requestContactsAccess()))) return;
    if (provider !== 'invite' && !isImported) {
      const search = connectImportProvider(provider);
      const remaining = await (isAccount(provider) ? withOverlay(search) : search);
      if (!remaining || !isOnPage()) return;
      if (remaining.addableUsers + remaining.invitableUsers === 0) {
        const hasAdded = isAccount(provider) || (await hasAddedPhoneContacts());
        if (isOnPage()) warnNoContacts(provider, hasAdded);
        return;
      }
    }
    if (isOnPage()) openProvider(provider);
  } catch (failure) {
    if (isOnPage()) ToastStore.failure(failure, 'SocialMergeErrors.importContact');
  }
}

/** Lets users find friends through online accounts or the phone's contacts. Also a step of the onboarding. */
const ContactsPage = observer(function ContactsPage() {
  const [isPopupOpen, setPopupOpen] = useState(false);
  const [isCovered, setCovered] = useState(false);
  const goBack = useGoBack();
  useSocialLoginPreload();
  const withOverlay = <Result,>(job: Promise<Result>) => {
    setCovered(true);
    return job.finally(() => setCovered(false));
  };

  const { allContactsAdded, hasFoundFriends } = ProviderContactsStore;
  const isWelcome = isInOnboarding();
  const hasFriends = isWelcome && hasFoundFriends;
  const openNextStep = () => NavigationStore.stack(LAST_STEP);
  const leave = () => {
    if (!isWelcome) goBack();
    else if (hasFriends) openNextStep();
    else {
      dispatchPixel('click-app-welcome-do-it-later-link');
      setPopupOpen(true);
    }
  };

  return (
    <OnBoardLayout
      title={<Translate name="ContactsPage.findContacts" />}
      description={<Translate name="ContactsPage.variantText" />}
      step={isWelcome ? 2 : undefined}
      buttonVariant={hasFriends ? 'contained' : 'text'}
      buttonText={<Translate name={`ContactsPage.${hasFriends ? 'continue' : 'willDoItLater'}`} />}
      onClick={leave}
    >
      <div className="ContactsPage">
        {[...accountButtons, ...(isNative() ? phoneButtons : [])].map(({ provider, title, icon }) => (
          <FlatButton
            key={provider}
            variant="outlined"
            fullWidth
            startIcon={icon}
            disabled={isWelcome && isAccount(provider) && allContactsAdded[provider]}
            onClick={() => importContacts(provider, withOverlay)}
          >
            <Translate name={title} />
          </FlatButton>
        ))}
      </div>
      {isCovered && (
        <div className="ContactsPage--cover" aria-busy="true">
          <Spinner size={40} />
        </div>
      )}
      <AddMoreFriendsPopup open={isPopupOpen} onClose={() => setPopupOpen(false)} onSkip={openNextStep} />
    </OnBoardLayout>
  );
});

export default ContactsPage;
