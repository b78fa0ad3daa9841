import { fetchNetwork, fetchNotification } from '@/services/fetchers';
import { type OpenedGroup, wrapperOf } from '@/services/groups/openGroup';
import { isOwnPicture, pictureFile } from './cover';

interface Update {
  group: OpenedGroup;
  description?: string;
  cover: string;
}

/** Gives an open group its cover, and another description. */
export async function updateSharingPost({ group, description, cover }: Update): Promise<OpenedGroup> {
  const body = new FormData();
  body.append('wrapper', wrapperOf(group.title, description ?? group.description));
  body.append('sharingPostId', String(group.id));
  if (isOwnPicture(cover)) body.append('file', pictureFile(cover));
  else body.append('coverLink', cover);
  body.append('changeCover', 'true');
  const { details } = await fetchNetwork<{ details: OpenedGroup }>(
    '/sharingPost/update',
    { method: 'POST', body },
    { noDefaultHeader: true },
  );
  return details;
}

/** The owner's welcome, which stays on top of the group's chat. */
export const sendFirstChatMessage = (sharingPostId: number, message: string): Promise<unknown> =>
  fetchNotification('/chatInfo/firstMessage', {
    method: 'POST',
    body: JSON.stringify({ sharingPostId, message }),
  });
