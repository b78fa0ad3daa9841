import { useState } from 'react';
import { PagerList } from '@/kit/lists/PagerList';
import { withQuery } from '@/lib/address';
import { createInstance } from '@/lib/BaseStore';
import { umsClient } from '@/services/clients';
import { Pager } from '@/services/Pager';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { NotFound } from '@/ui/lists/NotFound';
import { UserRow } from '@/ui/lists/UserRow';
import { PostStore } from '../PostStore';

interface InvitableContact {
  userId: number;
  name: string;
  surname: string;
  imagePath: string | null;
}

const PAGE_SIZE = 15;

function ContactRow({ contact }: { contact: InvitableContact }) {
  const [isInvited, setInvited] = useState(false);
  const { userId, name, surname, imagePath } = contact;
  const invite = async () => {
    if (isInvited) return;
    if (await PostStore.invite(userId)) setInvited(true);
    else ToastStore.error('SharePostModal.invite');
  };
  return (
    <UserRow
      id={userId}
      name={name}
      surname={surname}
      image={imagePath}
      callback={() => ModalStore.success('sharePost')}
      invited={isInvited}
      sendIcon="flight"
      onPressSend={invite}
    />
  );
}

/** The user's contacts who are neither in the open group nor invited. Made anew for each text that is searched. */
export function InvitableContactsList({ query }: { query: string }) {
  const [contacts] = useState(() => {
    const sharingPostId = PostStore.id;
    const path = query ? '/social/searchInInvitableContacts' : '/social/showInvitableContacts';
    const pager: Pager<InvitableContact> = createInstance(Pager<InvitableContact>, () =>
      umsClient.get<InvitableContact[]>(
        withQuery(path, { q: query || null, sharingPostId, page: pager.current, size: PAGE_SIZE }),
      ),
    );
    return pager;
  });
  return (
    <PagerList
      pager={contacts}
      renderItem={({ item }) => <ContactRow key={item.userId} contact={item} />}
      renderEmpty={() => <NotFound />}
    />
  );
}
