import { address } from '@/lib/address';
import { Redirect } from '@/ui/page/Redirect';
import { PostStore } from '../PostStore';
import { GroupOfAddress } from './GroupOfAddress';

/** Where guests go on who have chosen a group before they signed in: right to its checkout, if there is still room. */
export default function FastCheckout({ id }: { id: string }) {
  const page = address`/post/${id}`;
  const show = () => <Redirect to={PostStore.isShut ? page : `${page}/checkout`} />;
  return <GroupOfAddress id={id} show={show} />;
}
