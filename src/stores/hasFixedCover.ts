import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from './UserStore';

/** Whether the groups of a service can't have a cover image of their own. */
export function hasFixedCover(serviceTag: string | undefined): boolean {
  const name = 'frontEnd.upload.images.disabled';
  const tags = remoteSettings.json<string[]>(UserStore.configurations, name, ['spotify']);
  return tags?.includes(serviceTag ?? '') ?? true;
}
