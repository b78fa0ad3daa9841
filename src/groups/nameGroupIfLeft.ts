import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from './PostStore';
import type { OpenGroup } from './post/OpenGroup';

/** The message that has just come up is about a group. Whoever has left that reads which one. */
export function nameGroupIfLeft({ id, post }: OpenGroup): false {
  if (String(id) !== String(PostStore.id)) ToastStore.setSubject(post.title ?? '');
  return false;
}
