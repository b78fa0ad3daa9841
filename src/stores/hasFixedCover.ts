import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from './UserStore';

/** Whether all groups of a service show the same cover image, which their owners can't replace. */
export function hasFixedCover(serviceTag: string | undefined): boolean {
  const name = 'frontEnd.upload.images.disabled';
  const tags = remoteSettings.json<string[]>(UserStore.configurations, name, ['spotify']);
  // While the settings aren't loaded, every cover counts as fixed.
  return tags?.includes(serviceTag ?? '') ?? true;
}
