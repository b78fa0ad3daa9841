import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { useGoBack } from '@/kit/page/useGoBack';
import { address } from '@/lib/address';
import { Redirect } from '@/ui/page/Redirect';
import { Screen } from '@/ui/page/Screen';
import { hasExperienceView } from '../experience/hasExperienceView';
import { PostStore } from '../PostStore';
import { useOpenGroup } from '../page/useOpenGroup';
import { ChatInput } from './ChatInput';
import { ChatModule } from './ChatModule';
import { HeaderChat } from './HeaderChat';
import PostChatPanel from './PostChatPanel';

/** A wide group page has the chat at its end, and goes there. */
function ToChatOfGroup() {
  useEffect(() => PostStore.set('focusChat', true), []);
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

/** The chat of a group, as phones show it. */
const ChatPage = observer(function ChatPage({ id }: { id: string }) {
  const isWide = useIsWide();
  const { isThere, failure } = useOpenGroup(id);
  // The group's page says why it isn't there.
  if (failure) return <Redirect replace="/chat" />;
  if (!isThere) return <Screen isWaiting />;
  // Not before: who has asked for the chat is noted with the group.
  if (isWide) return hasExperienceView() ? <ChatOfExperience /> : <ToChatOfGroup />;
  return (
    <Screen fill header={<HeaderChat />}>
      <ChatModule />
      <ChatInput autoFocus />
    </Screen>
  );
});

export default ChatPage;
