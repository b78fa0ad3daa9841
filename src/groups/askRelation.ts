import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from './PostStore';
import type { Relationship } from './post/Checkout';

/** Asks what ties the user and somebody else, who may have said so before, and goes on with the answer. */
export function askRelation(
  goOn: (relation: Relationship) => unknown,
  known: string | null | undefined = undefined,
): void {
  const kinds = PostStore._relationships.map(({ entry }) => [entry, Number(entry === known?.toLowerCase())]);
  // Nothing of what was ticked for somebody else stays.
  PostStore.set('relationship', Object.fromEntries(kinds));
  ModalStore.set('relationship', 'pending', () => goOn(PostStore._relationship as Relationship));
}
