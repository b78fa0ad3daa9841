import { useEffect } from 'react';
import { matchPath } from 'react-router';
import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';

/** Whatever the app keeps of a group while somebody looks at it. The next one starts without it. */
function forgetGroup() {
  PostStore.reset();
  RatingStore.reset();
}

const isWithin = (id: string) => matchPath({ path: `/post/${id}`, end: false }, window.location.pathname);

/**
 * Loads the group of an address, for every page that lies below it. Until `isThere`, whatever `PostStore` holds is about
 * another group. To be used by an observer.
 */
export function useOpenGroup(id: string) {
  useEffect(() => {
    void PostStore.get(id);
    return () => {
      if (!isWithin(id)) forgetGroup();
    };
  }, [id]);

  const isAsked = String(PostStore.asked) === id;
  const hasFailed = isAsked && PostStore.status === 'ERROR';
  return {
    isThere: isAsked && !hasFailed && String(PostStore.id) === id,
    failure: hasFailed ? (PostStore.failure ?? true) : undefined,
    retry: () => PostStore.get(id),
  };
}
