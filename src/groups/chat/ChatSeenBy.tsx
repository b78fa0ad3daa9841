import { fullNameOf } from '@/kit/people/fullNameOf';
import { Text } from '@/ui/text/Text';
import type { ChatMessenger } from './ChatFrame';

/** Who has read up to a message. */
export const ChatSeenBy = ({ members }: { members: ChatMessenger[] }) =>
  members.length > 0 && (
    <p className="ChatMessage--seen">
      <Text id="ChatSeenBy.title" inject={[members.map(fullNameOf).join(', ')]} />
    </p>
  );
