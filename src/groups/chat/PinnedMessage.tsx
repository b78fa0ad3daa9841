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

const MAX_LENGTH = 100;

/**
 * Truncates a long text at a word boundary, so that no web link is cut. Returns '' for texts that are shown
 * whole: short ones, and those without a blank at which to cut.
 */
function truncate(text: string): string {
  if (text.length <= MAX_LENGTH) return '';
  return /^.*(?=\s)/s.exec(text.slice(0, MAX_LENGTH + 1))?.[0].trimEnd() ?? '';
}

export const PinnedMessage = observer(function PinnedMessage({ message }: { message: Message }) {
  const [isFull, setFull] = useState(false);
  const { id, text } = message;
  const truncatedText = truncate(text);
  const unpin = async () => {
    const response = await ChatStore.unpinMessage(id);
    if (isError(response)) ToastStore.failure(response);
  };
  return (
    <aside className="PinnedMessage" aria-label={LanguageStore.get('PinnedMessage.title')}>
      <PinIcon fontSize="small" color="primary" />
      <div className="PinnedMessage--words">
        <b>{senderNameOf(message)}</b>
        <p>
          <LinkedText>{truncatedText && !isFull ? `${truncatedText}...` : text}</LinkedText>
        </p>
        {truncatedText && (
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
