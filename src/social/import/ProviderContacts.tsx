import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { isBackNavigation } from '@/device/historyEntries';
import { isNative } from '@/device/platform';
import { canShare, share } from '@/device/share';
import { Translate } from '@/i18n/Translate';
import { AddFriendIcon } from '@/icons/AddFriendIcon';
import { InviteMailIcon } from '@/icons/InviteMailIcon';
import { LinkIcon } from '@/icons/LinkIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { SendIcon } from '@/icons/SendIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useAction } from '@/kit/buttons/useAction';
import { LockableFields } from '@/kit/fields/LockableFields';
import { ListItemCard } from '@/kit/lists/ListItemCard';
import { PagerList } from '@/kit/lists/PagerList';
import { notRecorded } from '@/kit/notRecorded';
import { loadWithRetry } from '@/services/onServiceBack';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { withCopy } from '@/ui/buttons/copying';
import { ContactSearchField } from '@/ui/fields/ContactSearchField';
import { NotFound } from '@/ui/lists/NotFound';
import { OnBoardLayout } from '@/ui/page/OnBoardLayout';
import { labelOf, providerListPath } from './findFriends';
import { type BulkAction, ImportConfirmDialog } from './ImportConfirmDialog';
import { type ImportProvider, type ImportSource, keyOf, titleOf } from './ImportProvider';
import { ImportRow } from './ImportRow';
import { invitationLink, invitationText } from './inviteByText';
import { ProviderContactsStore } from './ProviderContactsStore';
import { showAllResult, showSelectedResult } from './showImportResult';
import './ProviderContacts.css';

/** Goes back to the list of providers, unless the user has already left the page. */
function leave(route: string) {
  if (NavigationStore.route === route) NavigationStore.returnTo(providerListPath());
}

async function confirm(provider: ImportSource) {
  const { route } = NavigationStore;
  const { addedContacts } = ProviderContactsStore;
  if (!(await ProviderContactsStore.confirm())) return;
  showSelectedResult(provider, addedContacts);
  leave(route);
}

async function confirmAll(provider: ImportSource, action: BulkAction) {
  const { route } = NavigationStore;
  if (!(await ProviderContactsStore.confirmAll(action === 'addAll'))) return;
  showAllResult(provider, action);
  leave(route);
}

/** Buttons for adding or inviting all contacts at once. */
const BulkActions = observer(function BulkActions({ provider }: { provider: ImportSource }) {
  const [selectedAction, setSelectedAction] = useState<BulkAction>('addAll');
  const [isOpen, setOpen] = useState(false);
  const { canShowAddAll = false, canShowInviteAll = false } = ProviderContactsStore.info ?? {};
  const row = (action: BulkAction) => (
    <ListItemCard
      startAdornment={action === 'addAll' ? <AddFriendIcon /> : <InviteMailIcon />}
      title={<Translate name={`OnBoardingProviderContacts.${action}.title`} />}
      description={<Translate name={`OnBoardingProviderContacts.${action}.description`} />}
      endAdornment={action === 'addAll' ? <PersonAddIcon fontSize="small" /> : <SendIcon fontSize="small" />}
      classes={{ endAdornment: 'ProviderContacts--sign' }}
      onClick={() => {
        setSelectedAction(action);
        setOpen(true);
      }}
    />
  );
  return (
    <>
      {canShowInviteAll && row('inviteAll')}
      {canShowAddAll && row('addAll')}
      <ImportConfirmDialog
        what={selectedAction}
        provider={labelOf(provider)}
        open={isOpen}
        onClose={() => setOpen(false)}
        onConfirm={() => confirmAll(provider, selectedAction)}
      />
    </>
  );
});

const InviteByLink = observer(function InviteByLink() {
  useEffect(() => loadWithRetry(UserStore.getReferral), []);
  const url = invitationLink();
  const shareLink = canShare()
    ? () => share({ title: 'Mivelo', text: invitationText(), url })
    : withCopy(url, undefined, true);
  return (
    <FlatButton variant="outlined" fullWidth startIcon={<LinkIcon />} onClick={shareLink}>
      <Translate name="OnBoardingProviderContacts.inviteWithLink" />
    </FlatButton>
  );
});

const People = observer(function People() {
  const { query, contacts, found } = ProviderContactsStore;
  return (
    <PagerList
      key={query}
      name={query ? 'search' : ''}
      pager={query ? found : contacts}
      isShown={(contact) => Boolean(keyOf(contact) && titleOf(contact))}
      renderItem={({ item }) => <ImportRow key={keyOf(item)} contact={item} />}
      renderEmpty={() => <NotFound message={`OnBoardingProviderContacts.${query ? 'notFound' : 'nobody'}`} />}
    />
  );
});

const descriptions = {
  google: 'hasInvite',
  facebook: 'noInvite',
  phone_book: 'noInvite',
  invite: 'inviteVia',
} as const;

/** The contacts from one provider. Selection and search survive a visit to a profile. */
const ProviderContacts = observer(function ProviderContacts({ provider }: { provider: ImportProvider }) {
  const isSelected = ProviderContactsStore.selectedProvider === provider;
  const [isRestored] = useState(() => isSelected && isBackNavigation());
  const [isOpen, setOpen] = useState(isRestored);
  useEffect(() => {
    if (!isRestored) ProviderContactsStore.open(provider);
    setOpen(true);
  }, [provider, isRestored]);

  const sending = useAction(confirm);
  const isFromPhone = provider === 'invite';
  // Browsers can't read the phone's contacts, but they can share the link.
  const hasPeople = !isFromPhone || isNative();
  return (
    <OnBoardLayout
      hasBack
      title={<Translate name={`OnBoardingProviderContacts.${provider}`} />}
      description={<Translate name={`OnBoardingProviderContacts.description.${descriptions[provider]}`} />}
      noButton={isFromPhone}
      disabled={ProviderContactsStore.addedContacts.length === 0}
      buttonText={<Translate name="OnBoardingProviderContacts.confirm" />}
      onClick={() => provider !== 'invite' && sending.run(provider)}
    >
      {isOpen && (
        <div className="ProviderContacts" {...notRecorded}>
          {provider === 'invite' ? <InviteByLink /> : <BulkActions provider={provider} />}
          {hasPeople && (
            <>
              <ContactSearchField
                defaultValue={ProviderContactsStore.query}
                onChange={ProviderContactsStore.search}
              />
              {isFromPhone && (
                <h2>
                  <Translate name="OnBoardingProviderContacts.allFriends" />
                </h2>
              )}
              <LockableFields isLocked={sending.isBusy}>
                <People />
              </LockableFields>
            </>
          )}
        </div>
      )}
    </OnBoardLayout>
  );
});

export default ProviderContacts;
