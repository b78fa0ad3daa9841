import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { muteOptionalPrompts } from '@/device/promptQueue';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { useGoBack } from '@/kit/page/useGoBack';
import { urlPath } from '@/lib/urls';
import { Redirect } from '@/ui/page/Redirect';
import { Screen } from '@/ui/page/Screen';
import { hasExperienceView } from '../experience/hasExperienceView';
import { PostStore } from '../PostStore';
import { GroupLoader } from '../page/GroupLoader';
import { ChatInput } from './ChatInput';
import { ChatModule } from './ChatModule';
import { HeaderChat } from './HeaderChat';
import PostChatPanel from './PostChatPanel';

/**
 * On wide screens the chat is a panel of the group page: redirects there and scrolls to the panel, without
 * optional prompts.
 */
function RedirectToChatPanel() {
  useEffect(() => {
    muteOptionalPrompts(urlPath`/post/${PostStore.id}`);
    PostStore.set('focusChat', true);
  }, []);
  return <Redirect replace="/chat" />;
}

/** Separate chat page for experiences, whose own page has no chat panel. */
const ChatOfExperience = observer(function ChatOfExperience() {
  const { id, post } = PostStore;
  const goBack = useGoBack(urlPath`/post/${id}`);
  return (
    <Screen title={post.title} onBack={goBack}>
      <PostChatPanel />
    </Screen>
  );
});

/** Rendered once the group has loaded, because `focusChat` is stored in it. */
const Chat = observer(function Chat() {
  if (useIsWide()) return hasExperienceView() ? <ChatOfExperience /> : <RedirectToChatPanel />;
  return (
    <Screen fill header={<HeaderChat />}>
      <ChatModule />
      <ChatInput autoFocus />
    </Screen>
  );
});

const ChatPage = ({ id }: { id: string }) => <GroupLoader id={id} show={() => <Chat />} />;

export default ChatPage;
