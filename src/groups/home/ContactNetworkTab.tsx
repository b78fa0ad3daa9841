import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { ContactNetworkHeader } from './ContactNetworkHeader';
import { FirstChoiceCards } from './FirstChoiceCards';

export const ContactNetworkTab = observer(function ContactNetworkTab({ offers }: { offers: ReactNode }) {
  return (
    <PostList
      title={<ContactNetworkHeader />}
      pager={FeedStore.feed}
      offers={offers}
      renderEmpty={() => <FirstChoiceCards />}
    />
  );
});
