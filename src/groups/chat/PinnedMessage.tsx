import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { CloseIcon } from '@/icons/CloseIcon';
import { PinIcon } from '@/icons/PinIcon';
import { isError } from '@/services/AppError';
import { ToastStore } from '@/stores/ToastStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { PostStore } from '../PostStore';
import { senderNameOf } from './ChatMessage';
import { ChatStore } from './ChatStore';
import { LinkedText } from './LinkedText';
import type { Message } from './Message';
import './PinnedMessage.css';

/** A longer text is cut at first. */
const LONG = 100;

/** How a longer text begins, in whole words: what is left of a web address would lead elsewhere. */
function beginningOf(text: string): string {
  if (text.length <= LONG) return '';
  return /^.*(?=\s)/s.exec(text.slice(0, LONG + 1))?.[0].trimEnd() ?? '';
}

/** What the owner wants everybody to find. */
export const PinnedMessage = observer(function PinnedMessage({ message }: { message: Message }) {
  const [isFull, setFull] = useState(false);
  const { id, text } = message;
  const beginning = beginningOf(text);
  const unpin = async () => {
    const answer = await ChatStore.unpinMessage(id);
    if (isError(answer)) ToastStore.failure(answer);
  };
  return (
    <aside className="PinnedMessage" aria-label={LanguageStore.get('PinnedMessage.title')}>
      <PinIcon fontSize="small" color="primary" />
      <div className="PinnedMessage--words">
        <b>{senderNameOf(message)}</b>
        <p>
          <LinkedText>{beginning && !isFull ? `${beginning}...` : text}</LinkedText>
        </p>
        {beginning && (
          <TextButton
            className="PinnedMessage--more"
            id={isFull ? 'PinnedMessage.less' : 'PinnedMessage.more'}
            onPress={() => setFull(!isFull)}
          />
        )}
      </div>
      {PostStore.isUserOwned && (
        <IconButton name="Chat.unpin" size="small" disabled={!ChatStore.isOpen} onClick={unpin}>
          <CloseIcon fontSize="small" />
        </IconButton>
      )}
    </aside>
  );
});
