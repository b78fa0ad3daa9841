import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { readPhoto } from '@/device/phoneBook';
import { translate } from '@/i18n/Translate';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { SendIcon } from '@/icons/SendIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { useMovedRowGuard } from '@/kit/overlays/useMovedRowGuard';
import { UserRow } from '@/ui/lists/UserRow';
import { isInOnboarding } from './findFriends';
import { type ImportContact, isAddedOrInvited, titleOf } from './ImportProvider';
import { inviteByText } from './inviteByText';
import { ProviderContactsStore } from './ProviderContactsStore';

const DoneMark = observer(function DoneMark({
  contact: { alreadyAdded, fullname: name },
}: {
  contact: ImportContact;
}) {
  return (
    <CheckmarkIcon
      color="success"
      aria-label={translate(`ProviderContacts.${alreadyAdded ? 'alreadyAdded' : 'alreadyInvited'}`, { name })}
    />
  );
});

/** Selects a contact. All selected contacts are added or invited together. */
const SelectButton = observer(function SelectButton({ contact }: { contact: ImportContact }) {
  const { isRegistered, fullname: name } = contact;
  const isSelected = ProviderContactsStore.isSelected(contact);
  const ActionIcon = isRegistered ? PersonAddIcon : SendIcon;
  return (
    <MvIconButton
      color="primary"
      size="small"
      variant={isSelected ? 'contained' : 'filled'}
      className={isSelected ? 'UserRow--success' : undefined}
      aria-pressed={isSelected}
      aria-label={translate(isRegistered ? 'UserRow.add' : 'UserRow.invite', { name })}
      onClick={() => ProviderContactsStore.selectContact(contact)}
    >
      {isSelected ? <CheckmarkIcon fontSize="small" /> : <ActionIcon fontSize="small" />}
    </MvIconButton>
  );
});

/** Picture of a contact on the phone. Loaded by its row, as iPhones return full-size pictures. */
function usePhoto(contactId: string | undefined): string | undefined {
  const [photo, setPhoto] = useState<string>();
  useEffect(() => {
    if (contactId) readPhoto(contactId).then(setPhoto, console.warn);
  }, [contactId]);
  return photo;
}

/** An imported contact. Contacts from the phone are invited one by one, by text message. */
export const ImportRow = observer(function ImportRow({ contact }: { contact: ImportContact }) {
  const { userId, fullname, image, isRegistered, phones } = contact;
  const [phoneNumber] = phones;
  const isFromPhone = ProviderContactsStore.selectedProvider === 'invite';
  const photo = usePhoto(isFromPhone ? contact.socialIds?.[0] : undefined);
  const { canShowAddAll = false, canShowInviteAll = false } = ProviderContactsStore.info ?? {};
  // The buttons for all contacts may appear above the list after it has loaded.
  const guard = useMovedRowGuard(Number(canShowAddAll) + Number(canShowInviteAll));
  return (
    <UserRow
      // Profiles aren't available during the onboarding.
      id={(isRegistered && !isInOnboarding() && userId) || undefined}
      name={titleOf(contact)}
      image={image ?? photo}
      showMvIcon={isRegistered}
      description={fullname ? phoneNumber : undefined}
      buttonsRef={guard}
      sendIcon="flight"
      onPressSend={isFromPhone && phoneNumber ? () => inviteByText(phoneNumber) : undefined}
    >
      {!isFromPhone &&
        (isAddedOrInvited(contact) ? <DoneMark contact={contact} /> : <SelectButton contact={contact} />)}
    </UserRow>
  );
});
