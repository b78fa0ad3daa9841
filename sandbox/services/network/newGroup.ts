import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { groupPage } from '../../shapes/groupPage.ts';
import { storedPath } from '../../shapes/pictures.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { storePicture } from '../../uploads.ts';
import { createGroup } from '../../world/createGroup.ts';
import { planOf } from '../../world/find.ts';
import { readRelation } from '../../world/relation.ts';
import { readWrapper } from '../../wrapper.ts';

interface NewGroupForm {
  wrapper: File | string;
  totalAvailability: string;
  price: string;
  isPublic: string;
  frequency: string;
  subscription: string;
  relation: string;
  /** Id of the plan. */
  serviceId: string;
  promoId: string;
  coverData: File;
  coverLink: string;
}

export const newGroup = new Hono<Env>().post('/sharingPost/create', signedInWithBareToken, async (c) => {
  const input = fieldsOf<NewGroupForm>(c.var.body);
  const { title = '', description = '' } = await readWrapper(input.wrapper);
  const group = createGroup(c.var.account, planOf({ planId: Number(input.serviceId) }), {
    title,
    description,
    totalSlots: Number(input.totalAvailability),
    price: Number(input.price),
    isPublic: input.isPublic === 'true',
    frequency: input.frequency === 'annual' ? 'annual' : 'monthly',
    subscription: input.subscription === 'ANNUAL' ? 'ANNUAL' : 'MONTHLY',
    relation: readRelation(input.relation) ?? refuse(400, 'INVALID_RELATION'),
    image: input.coverData ? await storePicture(input.coverData) : storedPath(input.coverLink ?? '') || null,
    wantsPromotion: input.promoId === '1',
  });
  return c.json(groupPage(group, c.var.account));
});
