import { observer } from 'mobx-react-lite';
import { ListItemCard } from '@/kit/lists/ListItemCard';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { Screen } from '@/ui/page/Screen';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { GroupLoader } from '../page/GroupLoader';
import { HeaderChat } from './HeaderChat';
import { presenceOf } from './presenceOf';
import { useChat } from './useChat';

const Member = observer(function Member({ of: member }: { of: (typeof PostStore.joiners)[number] }) {
  const { id, image } = member;
  const { isOnline, text } = presenceOf(id);
  const name = fullNameOf(member);
  return (
    <ListItemCard
      title={name}
      description={text}
      startAdornment={<ProfileAvatar id={id} image={image} size={48} online={isOnline} aria-label={name} />}
    />
  );
});

const Members = observer(function Members() {
  useChat();
  return PostStore.joiners.map((member) => <Member key={member.id} of={member} />);
});

const ChatDetails = ({ id }: { id: string }) => (
  <GroupLoader
    id={id}
    show={() => (
      <Screen header={<HeaderChat isDetails />} title={<Text id="HeaderChat.detail" />}>
        <Members />
      </Screen>
    )}
  />
);

export default ChatDetails;
