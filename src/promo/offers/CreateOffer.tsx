import { observer } from 'mobx-react-lite';
import { UserStore } from '@/stores/UserStore';
import FreeMonthsBanner from './FreeMonthsBanner';

/** Above the services of which groups can be opened. */
const CreateOffer = observer(function CreateOffer() {
  return <FreeMonthsBanner component="ServiceList" redeemCount={UserStore.user.f4e?.details?.redeemCount} />;
});

export default CreateOffer;
