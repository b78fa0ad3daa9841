import { observer } from 'mobx-react-lite';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { CHAT_FIELD_ID } from './ChatInput';
import { ChatStore } from './ChatStore';
import './ChatMessage.css';
import './ChatOutgoing.css';

const takeBack = () => {
  ChatStore.returnToInput();
  document.getElementById(CHAT_FIELD_ID)?.focus();
};

/**
 * Messages that aren't in the chat yet. Undelivered ones are never resent automatically; the user decides.
 */
export const ChatOutgoing = observer(function ChatOutgoing() {
  const { outgoing, isOpen } = ChatStore;
  return (
    <>
      {outgoing.map(({ key, text, isLost }) => (
        <article key={key} className="ChatMessage ChatOutgoing" data-from="ME" data-lost={isLost}>
          <div className="ChatMessage--line">
            <div className="ChatMessage--bubble">
              <p>{text}</p>
              <small role="status">
                <Text id={isLost ? 'Chat.notSent' : isOpen ? 'Chat.onItsWay' : 'Chat.unconfirmed'} />
              </small>
            </div>
          </div>
        </article>
      ))}
      {outgoing.some(({ isLost }) => isLost) && (
        <div className="ChatOutgoing--ways">
          <TextButton id="Chat.takeBack" disabled={!isOpen} onPress={takeBack} />
          <TextButton id="Chat.sendAgain" disabled={!isOpen} onPress={ChatStore.sendAgain} />
        </div>
      )}
    </>
  );
});
