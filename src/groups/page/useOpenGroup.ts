import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { address } from '@/lib/address';
import { ModalStore } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { PostStore } from '../PostStore';

/** What they do, they do to the open group. */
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

/** A window that opens shows the group as it is by now, and that of the credentials what the members say of them. */
function lookForWindow() {
  if (PostStore.isFresh) return;
  void PostStore.check();
  if (ModalStore.isPending('vaultlet')) PostStore.countLook();
}

/** Whatever the app keeps of a group while somebody looks at it. The next one starts without it. */
function forgetGroup() {
  for (const name of openWindows()) ModalStore.idle(name);
  PostStore.reset();
}

/** The pages below a group's address share what is loaded. */
const isWithin = (id: string) => `${window.location.pathname}/`.includes(`${address`/post/${id}`}/`);

/**
 * Loads the group of an address, for every page that lies below it. Until `isOpen`, whatever `PostStore` holds is about
 * another group. To be used by an observer.
 */
export function useOpenGroup(id: string) {
  const isAsked = String(PostStore.asked) === id;

  // When the page opens, and when anybody else has made the store turn to another group meanwhile.
  useEffect(() => {
    const { status, isFresh } = PostStore;
    if (!isAsked || status === 'ERROR') void PostStore.open(id);
    // Whoever comes from another page of the group knows the rest.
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
  // What is there stays when it can't be loaded anew, unless the group itself is gone.
  const isGone = Object(PostStore.failure).status === 404;
  const hasFailed = isAsked && PostStore.status === 'ERROR' && (isGone || !isHeld);
  return {
    isThere: isHeld && !hasFailed,
    failure: hasFailed ? (PostStore.failure ?? true) : undefined,
    retry: () => PostStore.open(id),
  };
}
