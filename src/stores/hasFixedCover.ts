import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from './UserStore';

/** Services whose groups wear no picture of their owner's. */
export function hasFixedCover(serviceTag: string | undefined): boolean {
  const name = 'frontEnd.upload.images.disabled';
  const tags = remoteSettings.json<string[]>(UserStore.configurations, name, ['spotify']);
  return tags?.includes(serviceTag ?? '') ?? true;
}
