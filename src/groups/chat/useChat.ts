import { useEffect, useLayoutEffect } from 'react';
import { PostStore } from '../PostStore';
import { ChatStore } from './ChatStore';

/**
 * Connects to the chat of the open group as soon as the user may, and again when somebody comes back to it. To be used by an
 * observer.
 */
export function useChat() {
  const { id } = PostStore;
  const { isAuthorized } = ChatStore;
  // Before the first picture, which would say that the chat is closed.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another group has another chat
  useLayoutEffect(() => void ChatStore.init(), [id, isAuthorized]);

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
}
