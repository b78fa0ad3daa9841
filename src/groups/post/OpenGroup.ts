import { createInstance } from '@/lib/BaseStore';
import { combineStores } from '@/lib/combineStores';
import { Administration } from './Administration';
import { Checkout } from './Checkout';
import { Credentials } from './Credentials';
import { Discounts } from './Discounts';
import type { GroupId } from './fetchGroup';
import { GroupRecord } from './GroupRecord';
import { GroupSettings } from './GroupSettings';
import { OwnerPromotion } from './OwnerPromotion';
import { OwnRating } from './OwnRating';
import { Payment } from './Payment';
import { Renewal } from './Renewal';
import { SharedService } from './SharedService';
import { SuggestedPeople } from './SuggestedPeople';
import { Vaultlet } from './Vaultlet';

export type OpenGroup = GroupRecord &
  Checkout &
  Payment &
  GroupSettings &
  Administration &
  Discounts &
  Renewal &
  OwnerPromotion &
  SharedService &
  SuggestedPeople & { rating: OwnRating; credentials: Credentials; vaultlet: Vaultlet };

/** Creates a group without loading it. `onReload` is called at each reload, e.g. after a change. */
export function makeGroup(id: GroupId | '', onReload: () => void): OpenGroup {
  const getGroup = () => group;
  const group: OpenGroup = Object.assign(
    combineStores(
      createInstance(GroupRecord, getGroup, id, onReload),
      createInstance(Checkout, getGroup),
      createInstance(Payment, getGroup),
      createInstance(GroupSettings, getGroup),
      createInstance(Administration, getGroup),
      createInstance(Discounts, getGroup),
      createInstance(Renewal, getGroup),
      createInstance(OwnerPromotion, getGroup),
      createInstance(SharedService, getGroup),
      createInstance(SuggestedPeople, getGroup),
    ),
    {
      rating: createInstance(OwnRating, getGroup),
      credentials: createInstance(Credentials, getGroup),
      vaultlet: createInstance(Vaultlet, getGroup),
    },
  );
  return group;
}
