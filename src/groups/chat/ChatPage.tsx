import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { muteOptionalPrompts } from '@/device/promptQueue';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { useGoBack } from '@/kit/page/useGoBack';
import { address } from '@/lib/address';
import { Redirect } from '@/ui/page/Redirect';
import { Screen } from '@/ui/page/Screen';
import { hasExperienceView } from '../experience/hasExperienceView';
import { PostStore } from '../PostStore';
import { GroupOfAddress } from '../page/GroupOfAddress';
import { ChatInput } from './ChatInput';
import { ChatModule } from './ChatModule';
import { HeaderChat } from './HeaderChat';
import PostChatPanel from './PostChatPanel';

/** A wide group page has the chat at its end, and goes there. Whoever comes for a message reads it in peace. */
function ToChatOfGroup() {
  useEffect(() => {
    muteOptionalPrompts(address`/post/${PostStore.id}`);
    PostStore.set('focusChat', true);
  }, []);
  return <Redirect replace="/chat" />;
}

/** The page of an experience has no chat at its end. */
const ChatOfExperience = observer(function ChatOfExperience() {
  const { id, post } = PostStore;
  const goBack = useGoBack(address`/post/${id}`);
  return (
    <Screen title={post.title} onBack={goBack}>
      <PostChatPanel />
    </Screen>
  );
});

/** The group is there: who has asked for the chat is noted with it. */
const Chat = observer(function Chat() {
  if (useIsWide()) return hasExperienceView() ? <ChatOfExperience /> : <ToChatOfGroup />;
  return (
    <Screen fill header={<HeaderChat />}>
      <ChatModule />
      <ChatInput autoFocus />
    </Screen>
  );
});

/** The chat of a group, as phones show it. */
const ChatPage = ({ id }: { id: string }) => <GroupOfAddress id={id} show={() => <Chat />} />;

export default ChatPage;
