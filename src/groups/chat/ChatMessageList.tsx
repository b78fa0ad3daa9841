import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Virtualizer } from 'virtua';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { Spinner } from '@/kit/buttons/Spinner';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { MomentStore } from '@/kit/MomentStore';
import { isError } from '@/services/AppError';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { CHAT_FIELD_ID } from './ChatInput';
import { ChatMessage, senderNameOf } from './ChatMessage';
import { ChatOutgoing } from './ChatOutgoing';
import { ChatStore } from './ChatStore';
import { useStickToEnd } from './useStickToEnd';
import './ChatMessageList.css';

/** Distance from the top, in px, at which older messages are loaded. */
const LOAD_DISTANCE = 800;

const Day = observer(({ day }: { day: number }) => (
  <h2 className="ChatMessageList--day">{MomentStore.e(day).format('D MMMM')}</h2>
));

/**
 * Live region for new messages from others. The virtualized list can't be one: screen readers would announce
 * each row that is rendered while scrolling.
 */
const MessageAnnouncer = observer(function MessageAnnouncer() {
  const lastMessage = ChatStore.messages.at(-1);
  const [initialLastId] = useState(lastMessage?.id);
  const isNew = lastMessage && lastMessage.id !== initialLastId && lastMessage.sender !== UserStore.user.id;
  return (
    <p className="unseen" aria-live="polite">
      {isNew && `${senderNameOf(lastMessage)}: ${lastMessage.text}`}
    </p>
  );
});

/** Virtualized list of all messages. Loads older ones while the user scrolls up. */
export const ChatMessageList = observer(function ChatMessageList() {
  const { _rows: rows, outgoing, isOlderAdded } = ChatStore;
  const lastSentKey = outgoing.at(-1)?.key;
  const [isLoading, setLoading] = useState(false);
  const isRequesting = useRef(false);
  const { list, isAway, follow, goToEnd, onScroll } = useStickToEnd();

  useLayoutEffect(follow);
  useLayoutEffect(() => {
    if (lastSentKey) goToEnd();
  }, [lastSentKey, goToEnd]);

  // On phones the keyboard covers half of the list: scroll to the latest messages when it opens.
  const isWide = useIsWide();
  useEffect(() => {
    const field = isWide ? null : document.getElementById(CHAT_FIELD_ID);
    field?.addEventListener('click', goToEnd);
    return () => field?.removeEventListener('click', goToEnd);
  }, [isWide, goToEnd]);

  const loadOlder = async () => {
    if (isRequesting.current) return;
    isRequesting.current = true;
    setLoading(true);
    const response = await ChatStore.getUnreadMessages();
    if (isError(response)) ToastStore.failure(response);
    isRequesting.current = false;
    setLoading(false);
  };

  // On large screens, the loaded messages may not fill the list, which then can't be scrolled.
  const fill = useEffectEvent(() => {
    const { clientHeight = 0, scrollHeight = 0 } = list.current ?? {};
    if (clientHeight > 0 && scrollHeight <= clientHeight && ChatStore.hasOlder) void loadOlder();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs after each page
  useEffect(() => {
    const frame = requestAnimationFrame(() => fill());
    return () => cancelAnimationFrame(frame);
  }, [rows.length]);

  const scroll = (offset: number) => {
    onScroll();
    if (offset < LOAD_DISTANCE && ChatStore.hasOlder) void loadOlder();
  };

  return (
    <div className="ChatMessageList">
      {isLoading && (
        <div className="ChatMessageList--loading">
          <Spinner size={30} />
        </div>
      )}
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: makes the list scrollable by keyboard */}
      <div ref={list} className="ChatMessageList--rows" role="log" aria-live="off" tabIndex={0}>
        <div className="ChatMessageList--filler" />
        <Virtualizer data={rows} shift={isOlderAdded} onScroll={scroll}>
          {(row) =>
            typeof row === 'number' ? <Day key={row} day={row} /> : <ChatMessage key={row.id} message={row} />
          }
        </Virtualizer>
        <ChatOutgoing />
      </div>
      <MessageAnnouncer />
      {isAway && (
        <IconButton
          name="Chat.toEnd"
          className="ChatMessageList--end"
          variant="filled"
          color="primary"
          onClick={goToEnd}
        >
          <ChevronDownIcon />
        </IconButton>
      )}
    </div>
  );
});
