import { observer } from 'mobx-react-lite';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { FirstChoiceCards } from './FirstChoiceCards';

/** The groups of the user's contacts; who has none is shown what one can do here. */
export const ContactNetworkTab = observer(function ContactNetworkTab() {
  return <PostList pager={FeedStore.feed} renderEmpty={() => <FirstChoiceCards />} />;
});
