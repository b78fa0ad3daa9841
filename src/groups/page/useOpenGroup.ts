import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { address } from '@/lib/address';
import { ModalStore } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { PostStore } from '../PostStore';

/** Modals about the open group. */
const modals: ModalName[] = [
  'dialog',
  'form',
  'editPost',
  'postMore',
  'postRequests',
  'sharePost',
  'vaultlet',
  'howPost',
  'chatPost',
  'customPost',
];

const openWindows = () => modals.filter((name) => ModalStore.isPending(name));

/** Reloads the group when a modal opens. For the credentials, their ratings are reloaded as well. */
function lookForWindow() {
  if (PostStore.isFresh) return;
  void PostStore.check();
  if (ModalStore.isPending('vaultlet')) PostStore.countLook();
}

/** Called when the user leaves the group. Closes its modals, so that none shows up in the next group. */
function forgetGroup() {
  for (const name of openWindows()) ModalStore.idle(name);
  PostStore.reset();
}

/** All pages below the group's URL share the loaded data. */
const isWithin = (id: string) => `${window.location.pathname}/`.includes(`${address`/post/${id}`}/`);

/**
 * Loads the group for a page below its URL. Until `isThere` is true, `PostStore` may contain another group.
 * Call this hook from an observer.
 */
export function useOpenGroup(id: string) {
  const isAsked = String(PostStore.asked) === id;

  // Runs when the page opens, and when other code has opened another group in the store.
  useEffect(() => {
    const { status, isFresh } = PostStore;
    if (!isAsked || status === 'ERROR') void PostStore.open(id);
    // After another page of the group, the additional data is already loaded.
    else if (status === 'SUCCESS' && !isFresh) void PostStore.check();
  }, [id, isAsked]);

  useEffect(
    () => () => {
      if (!isWithin(id)) forgetGroup();
    },
    [id],
  );

  useOnPageFocus(PostStore.look);
  useEffect(
    () =>
      reaction(
        () => openWindows().join(),
        (names) => names && lookForWindow(),
      ),
    [],
  );

  const isHeld = isAsked && String(PostStore.id) === id;
  // If a reload fails, the loaded group stays, unless it was deleted.
  const isGone = Object(PostStore.failure).status === 404;
  const hasFailed = isAsked && PostStore.status === 'ERROR' && (isGone || !isHeld);
  return {
    isThere: isHeld && !hasFailed,
    failure: hasFailed ? (PostStore.failure ?? true) : undefined,
    retry: () => PostStore.open(id),
  };
}
