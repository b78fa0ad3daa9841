import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../env.ts';
import { refuse } from '../../refuse.ts';
import { groupPage } from '../../shapes/groupPage.ts';
import { storedPath } from '../../shapes/pictures.ts';
import { signedInBare } from '../../signedIn.ts';
import { storePicture } from '../../uploads.ts';
import { createGroup } from '../../world/createGroup.ts';
import { planOf } from '../../world/find.ts';
import { readRelation } from '../../world/relation.ts';
import { readWrapper } from '../../wrapper.ts';

interface Creation {
  wrapper: File | string;
  totalAvailability: string;
  price: string;
  isPublic: string;
  frequency: string;
  subscription: string;
  relation: string;
  serviceId: string;
  promoId: string;
  coverData: File;
  coverLink: string;
}

export const newGroup = new Hono<Env>().post('/sharingPost/create', signedInBare, async (c) => {
  const given = fieldsOf<Creation>(c.var.body);
  const { title = '', description = '' } = await readWrapper(given.wrapper);
  const group = createGroup(c.var.account, planOf({ planId: Number(given.serviceId) }), {
    title,
    description,
    totalSlots: Number(given.totalAvailability),
    price: Number(given.price),
    isPublic: given.isPublic === 'true',
    frequency: given.frequency === 'annual' ? 'annual' : 'monthly',
    subscription: given.subscription === 'ANNUAL' ? 'ANNUAL' : 'MONTHLY',
    relation: readRelation(given.relation) ?? refuse(400, 'INVALID_RELATION'),
    image: given.coverData ? await storePicture(given.coverData) : storedPath(given.coverLink ?? '') || null,
    wantsPromotion: given.promoId === '1',
  });
  return c.json(groupPage(group, c.var.account));
});
