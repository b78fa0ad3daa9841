import { observer } from 'mobx-react-lite';
import { UserStore } from '@/stores/UserStore';
import FreeMonthsBanner from './FreeMonthsBanner';

/** Shown above the services for which the user can create a group. */
const CreateOffer = observer(function CreateOffer() {
  return <FreeMonthsBanner component="ServiceList" redeemCount={UserStore.user.f4e?.details?.redeemCount} />;
});

export default CreateOffer;
