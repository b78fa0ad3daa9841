import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { logoImage } from '@/icons/logoImage';
import { StarIcon } from '@/icons/StarIcon';
import { MomentStore } from '@/kit/MomentStore';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { isError } from '@/services/AppError';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import type { ChatMessenger } from './ChatFrame';
import { ChatStore } from './ChatStore';
import { LinkedText } from './LinkedText';
import type { Message } from './Message';
import './ChatMessage.css';

const serviceNames = { BOT: 'Mivelo Bot', SUPPORT: 'Mivelo Support' };

/** Returns the sender's name. Unknown senders are called "Deleted user" once the members have loaded. */
export function senderNameOf({ origin, sender, senderName }: Message): string {
  if (origin !== 'MEMBER') return serviceNames[origin];
  const profile = ChatStore.getProfile(sender);
  const name = profile ? fullNameOf(profile) : senderName;
  return name || (ChatStore.messengers.length ? LanguageStore.get('ChatMessage.deletedUser') : '');
}

async function togglePin(message: Message, isPinned: boolean) {
  const response = await (isPinned ? ChatStore.unpinMessage(message.id) : ChatStore.pinMessage(message.id));
  if (isError(response)) ToastStore.failure(response);
}

const PinButton = observer(function PinButton({ message }: { message: Message }) {
  const isPinned = ChatStore.pinned?.id === message.id;
  return (
    <IconButton
      name={isPinned ? 'Chat.unpin' : 'Chat.pin'}
      className="ChatMessage--pin"
      size="small"
      aria-pressed={isPinned}
      disabled={!ChatStore.isOpen}
      onClick={() => togglePin(message, isPinned)}
    >
      <StarIcon fontSize="small" />
    </IconButton>
  );
});

const ChatSeenBy = ({ members }: { members: ChatMessenger[] }) =>
  members.length > 0 && (
    <p className="ChatMessage--seen">
      <Text id="ChatSeenBy.title" inject={[members.map(fullNameOf).join(', ')]} />
    </p>
  );

export const ChatMessage = observer(function ChatMessage({ message }: { message: Message }) {
  const { origin, sender, text, sentAt, senderImage } = message;
  const name = senderNameOf(message);
  const isService = origin !== 'MEMBER';
  const isOwn = !isService && sender === UserStore.user.id;
  const time = MomentStore.e(sentAt);
  return (
    <article className="ChatMessage" data-from={isService ? origin : isOwn ? 'ME' : 'MEMBER'}>
      <div className="ChatMessage--line">
        <ProfileAvatar
          id={isService ? undefined : sender}
          image={isService ? logoImage : (ChatStore.getProfile(sender)?.avatar ?? senderImage)}
          size={32}
          aria-label={name}
        />
        <div className="ChatMessage--bubble">
          <b>{name}</b>
          <p>
            <LinkedText>{text}</LinkedText>
          </p>
          <time dateTime={time.toISOString()}>{time.format('HH:mm')}</time>
        </div>
        {isOwn && PostStore.isUserOwned && <PinButton message={message} />}
      </div>
      <ChatSeenBy members={ChatStore.messageSeenBy(message)} />
    </article>
  );
});
