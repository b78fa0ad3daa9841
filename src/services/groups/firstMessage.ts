import { fetchNotification } from '../fetchers';

/** The owner's welcome, which stays on top of the group's chat. Nobody has to open that for it. */
export const sendFirstChatMessage = (sharingPostId: number, message: string): Promise<unknown> =>
  fetchNotification('/chatInfo/firstMessage', {
    method: 'POST',
    body: JSON.stringify({ sharingPostId, message }),
  });
