import { useEffect } from 'react';
import { address } from '@/lib/address';
import { ModalStore } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';
import { CryptoStore } from '../vault/CryptoStore';
import { VaultletStore } from '../vault/VaultletStore';

/** What they do, they do to the open group. */
const modals: ModalName[] = [
  'dialog',
  'editPost',
  'postMore',
  'postRequests',
  'sharePost',
  'vaultlet',
  'howPost',
  'chatPost',
  'customPost',
];

/** Whatever the app keeps of a group while somebody looks at it. The next one starts without it. */
function forgetGroup() {
  for (const name of modals) if (ModalStore.isPending(name)) ModalStore.idle(name);
  PostStore.reset();
  RatingStore.reset();
  CryptoStore.reset();
  VaultletStore.reset();
}

/** The pages below a group's address share what is loaded. */
const isWithin = (id: string) => `${window.location.pathname}/`.includes(`${address`/post/${id}`}/`);

/**
 * Loads the group of an address, for every page that lies below it. Until `isThere`, whatever `PostStore` holds is about
 * another group. To be used by an observer.
 */
export function useOpenGroup(id: string) {
  const isAsked = String(PostStore.asked) === id;

  // When the page opens, and when anybody else has made the store turn to another group meanwhile.
  useEffect(() => {
    if (!isAsked || PostStore.status !== 'PENDING') void PostStore.open(id);
  }, [id, isAsked]);

  useEffect(
    () => () => {
      if (!isWithin(id)) forgetGroup();
    },
    [id],
  );

  const hasFailed = isAsked && PostStore.status === 'ERROR';
  return {
    isThere: isAsked && !hasFailed && String(PostStore.id) === id,
    failure: hasFailed ? (PostStore.failure ?? true) : undefined,
    retry: () => PostStore.open(id),
  };
}
