import { observer } from 'mobx-react-lite';
import { UserStore } from '@/stores/UserStore';
import FreeMonthsBanner from './FreeMonthsBanner';

/** Above the services of which groups can be opened. */
const CreateOffer = observer(function CreateOffer() {
  const { redeemCount } = UserStore.user.f4e?.details ?? {};
  return redeemCount ? (
    <FreeMonthsBanner component="ServiceList" redeemCount={redeemCount} inject={[redeemCount]} />
  ) : null;
});

export default CreateOffer;
