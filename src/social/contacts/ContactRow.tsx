import { observer } from 'mobx-react-lite';
import { PostStore } from '@/groups/PostStore';
import { useMovedRowGuard } from '@/kit/overlays/useMovedRowGuard';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { confirmHandler } from '@/stores/confirmHandler';
import { type ContactItem, type ContactListName, idOf } from '@/stores/contacts/ContactItem';
import { ContactStore } from '@/stores/contacts/ContactStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserRow, type UserRowProps } from '@/ui/lists/UserRow';

interface ContactRowProps {
  person: ContactItem;
  list: ContactListName;
}

const accept = async (userId: number, list: ContactListName) =>
  (await ContactStore.accept(userId, list)) && ToastStore.success('ContactsModule.accept');

const sendRequest = (userId: number) =>
  PostStore.openRelationDialog(
    async (relation) =>
      (await ContactStore.accept(userId, 'suggestions', relation)) &&
      ToastStore.success('ContactsModule.send'),
  );

/** Asks for confirmation, because restoring a contact takes a new request. */
const remove = ({ person, list }: ContactRowProps) =>
  ModalStore.setDialog('DeclineContactDialog', {
    onPress: confirmHandler(
      () => {
        const { relationId: requestId, type: kind } = person;
        return ContactStore.decline({ userId: idOf(person), requestId, list, kind });
      },
      'ContactsModule.refuse',
      fullNameOf(person),
    ),
  });

function buttonsOf({ person, list }: ContactRowProps): Partial<UserRowProps> {
  const id = idOf(person);
  if (list === 'suggestions')
    return person.invited ? { invited: true } : { onPressSend: () => sendRequest(id) };
  const isReceived = list === 'requests' || list === 'incoming';
  return {
    onPressCheckmark: isReceived ? () => accept(id, list) : undefined,
    onPressClose: () => remove({ person, list }),
  };
}

/** `index` is the position on the page, as new and withdrawn requests move the ones below. */
export const ContactRow = observer(function ContactRow({
  index,
  ...row
}: ContactRowProps & { index: number }) {
  const guard = useMovedRowGuard(index);
  const { name, surname, userImage, imagePath, trust } = row.person;
  return (
    <UserRow
      id={idOf(row.person)}
      name={name}
      surname={surname}
      image={userImage || imagePath}
      trust={trust}
      buttonsRef={guard}
      busy={ContactStore.isBusyWith(idOf(row.person))}
      {...buttonsOf(row)}
    />
  );
});
