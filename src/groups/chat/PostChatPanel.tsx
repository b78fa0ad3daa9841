import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { PlainTooltip } from '@/kit/overlays/PlainTooltip';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { ChatInput } from './ChatInput';
import { ChatModule } from './ChatModule';
import { ChatStore } from './ChatStore';
import { presenceOf } from './presenceOf';
import './PostChatPanel.css';

const People = observer(() =>
  PostStore.joiners.map(({ id, image, ...person }) => {
    const { isOnline, text } = presenceOf(id);
    const name = fullNameOf(person);
    return (
      <PlainTooltip key={id} content={[name, text].filter(Boolean).join('\n')}>
        <ProfileAvatar
          id={id}
          image={image}
          size={32}
          online={isOnline}
          showVerifiedBadge={false}
          aria-label={name}
        />
      </PlainTooltip>
    );
  }),
);

function useScrollToChat() {
  const panel = useRef<HTMLDivElement>(null);
  const { focusChat } = PostStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when `focusChat` changes
  useEffect(() => {
    if (!focusChat) return;
    PostStore.set('focusChat', false);
    panel.current?.scrollIntoView({ behavior: 'smooth', block: 'center' });
  }, [focusChat]);
  return panel;
}

const PostChatPanel = observer(function PostChatPanel() {
  const panel = useScrollToChat();
  return (
    <div ref={panel} className="PostChatPanel">
      <header className="PostChatPanel--head">
        <h2>
          <Text id="HeaderChat.title" />
        </h2>
        {ChatStore.isAuthorized && <People />}
      </header>
      <ChatModule />
      {ChatStore.isAuthorized && <ChatInput />}
    </div>
  );
});

export default PostChatPanel;
