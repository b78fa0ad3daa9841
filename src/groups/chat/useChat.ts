import { useEffect, useLayoutEffect, useState } from 'react';
import { PostStore } from '../PostStore';
import { ChatStore } from './ChatStore';

/**
 * Connects to the chat of the open group as soon as the user may, and again when somebody comes back to it. To be used by an
 * observer. False before the first attempt: a chat that nobody has tried to open isn't closed.
 */
export function useChat(): boolean {
  const { id } = PostStore;
  const { isAuthorized } = ChatStore;
  const [hasBegun, setBegun] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another group has another chat
  useLayoutEffect(() => {
    void ChatStore.init();
    setBegun(true);
  }, [id, isAuthorized]);

  useEffect(() => {
    const wake = () => {
      if (document.visibilityState === 'visible') void ChatStore.wake();
    };
    document.addEventListener('visibilitychange', wake);
    window.addEventListener('online', wake);
    return () => {
      document.removeEventListener('visibilitychange', wake);
      window.removeEventListener('online', wake);
    };
  }, []);
  return hasBegun;
}
