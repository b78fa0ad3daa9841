import { fetchNotification } from '../fetchers';

/** Saves the owner's welcome message, which is pinned to the top of the group's chat. */
export const sendFirstChatMessage = (sharingPostId: number, message: string): Promise<unknown> =>
  fetchNotification('/chatInfo/firstMessage', {
    method: 'POST',
    body: JSON.stringify({ sharingPostId, message }),
  });
