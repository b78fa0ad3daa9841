import { joinStores } from '@/lib/joinStores';
import { Administration } from './post/Administration';
import { Checkout } from './post/Checkout';
import { GroupPromotions } from './post/GroupPromotions';
import { OpenGroup } from './post/OpenGroup';
import { Payment } from './post/Payment';

/** The group that the user has open. Each matter is a store of its own in `post/`; screens find them all here. */
export const PostStore = joinStores(OpenGroup, Checkout, Payment, Administration, GroupPromotions);
