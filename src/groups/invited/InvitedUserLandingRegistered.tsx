import { useEffect } from 'react';
import { useSearchParams } from 'react-router';
import { urlPath } from '@/lib/urls';
import { homeEntryRoute } from '@/stores/homeRoute';
import { NavigationStore } from '@/stores/NavigationStore';
import { isGroupId } from './isGroupId';

/** Redirects signed-in users from an invitation to its group. */
export function InvitedUserLandingRegistered() {
  const [query] = useSearchParams();
  useEffect(() => {
    const postId = query.get('postId');
    NavigationStore.topTab(isGroupId(postId) ? urlPath`/post/${postId}` : homeEntryRoute());
  }, [query]);
  return null;
}
