import { address } from '@/lib/address';
import { Redirect } from '@/ui/page/Redirect';
import { PostStore } from '../PostStore';
import { GroupOfAddress } from './GroupOfAddress';

/**
 * Opened after the sign-in if a guest has chosen a group before. Redirects to the checkout or, if the group
 * is full or closed, to the group.
 */
export default function FastCheckout({ id }: { id: string }) {
  const page = address`/post/${id}`;
  const show = () => <Redirect to={PostStore.isShut ? page : `${page}/checkout`} />;
  return <GroupOfAddress id={id} show={show} />;
}
