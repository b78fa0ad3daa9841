import { observer } from 'mobx-react-lite';
import { UserStore } from '@/stores/UserStore';
import F4EBanner from './F4EBanner';

/** Above the services of which groups can be opened. */
const CreateOffer = observer(function CreateOffer() {
  const { redeemCount } = UserStore.user.f4e?.details ?? {};
  return redeemCount ? (
    <F4EBanner component="ServiceList" redeemCount={redeemCount} inject={[redeemCount]} />
  ) : null;
});

export default CreateOffer;
