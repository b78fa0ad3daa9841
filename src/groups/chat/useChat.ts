import { useEffect, useLayoutEffect, useState } from 'react';
import { PostStore } from '../PostStore';
import { ChatStore } from './ChatStore';

/**
 * Connects to the chat of the open group, and reconnects when the user returns to the page or is online
 * again. The calling component must be an observer.
 *
 * Returns whether it has tried to connect. Before that, the chat shouldn't be shown as closed.
 */
export function useChat(): boolean {
  const { id } = PostStore;
  const { isAuthorized } = ChatStore;
  const [hasBegun, setBegun] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each group has its own chat
  useLayoutEffect(() => {
    void ChatStore.init();
    setBegun(true);
  }, [id, isAuthorized]);

  useEffect(() => {
    const reconnect = () => {
      if (document.visibilityState === 'visible') void ChatStore.reconnectIfDead();
    };
    document.addEventListener('visibilitychange', reconnect);
    window.addEventListener('online', reconnect);
    return () => {
      document.removeEventListener('visibilitychange', reconnect);
      window.removeEventListener('online', reconnect);
    };
  }, []);
  return hasBegun;
}
