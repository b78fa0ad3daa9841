import { urlPath } from '@/lib/urls';
import { Redirect } from '@/ui/page/Redirect';
import { PostStore } from '../PostStore';
import { GroupLoader } from './GroupLoader';

/**
 * Opened after the sign-in if a guest has chosen a group before. Redirects to the checkout or, if the group
 * is full or closed, to the group.
 */
export default function FastCheckout({ id }: { id: string }) {
  const groupPath = urlPath`/post/${id}`;
  const show = () => <Redirect to={PostStore.isShut ? groupPath : `${groupPath}/checkout`} />;
  return <GroupLoader id={id} show={show} />;
}
