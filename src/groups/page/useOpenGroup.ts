import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { urlPath } from '@/lib/urls';
import { ModalStore } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { PostStore } from '../PostStore';

const groupModals: ModalName[] = [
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

const openModals = () => groupModals.filter((name) => ModalStore.isPending(name));

/** Reloads the group when a modal opens. For the credentials, their ratings are reloaded as well. */
function refreshForModal() {
  if (PostStore.isFresh) return;
  void PostStore.check();
  if (ModalStore.isPending('vaultlet')) PostStore.countVisit();
}

/** Called when the user leaves the group. Closes its modals, so that none shows up in the next group. */
function resetGroup() {
  for (const name of openModals()) ModalStore.idle(name);
  PostStore.reset();
}

/** Whether the current page is below the group's URL. All of these pages share the loaded data. */
const isOnGroupPage = (id: string) => `${window.location.pathname}/`.includes(`${urlPath`/post/${id}`}/`);

/**
 * Loads the group for a page below its URL. Until `isLoaded` is true, `PostStore` may contain another group.
 * Call this hook from an observer.
 */
export function useOpenGroup(id: string) {
  const isRequested = String(PostStore.requestedId) === id;

  // Runs when the page opens, and when other code has opened another group in the store.
  useEffect(() => {
    const { status, isFresh } = PostStore;
    if (!isRequested || status === 'ERROR') void PostStore.open(id);
    // When coming from another page of the group, only its record has to be reloaded.
    else if (status === 'SUCCESS' && !isFresh) void PostStore.check();
  }, [id, isRequested]);

  useEffect(
    () => () => {
      if (!isOnGroupPage(id)) resetGroup();
    },
    [id],
  );

  useOnPageFocus(PostStore.refreshOnReturn);
  useEffect(
    () =>
      reaction(
        () => openModals().join(),
        (names) => names && refreshForModal(),
      ),
    [],
  );

  const isInStore = isRequested && String(PostStore.id) === id;
  // If a reload fails, the loaded group stays, unless it was deleted.
  const isGone = Object(PostStore.failure).status === 404;
  const hasFailed = isRequested && PostStore.status === 'ERROR' && (isGone || !isInStore);
  return {
    isLoaded: isInStore && !hasFailed,
    failure: hasFailed ? (PostStore.failure ?? true) : undefined,
    retry: () => PostStore.open(id),
  };
}
