import { centsOf } from '../money/money.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Plan, Relation } from '../seeds/catalogue.ts';
import { CUSTOM_PLAN } from '../seeds/catalogue.ts';
import type { Group } from '../seeds/groups.ts';
import { newGroup } from '../seeds/newGroup.ts';
import { state } from '../state.ts';
import { feeFor } from './fee.ts';
import { serviceOf } from './find.ts';
import { startFreeMonths } from './freeMonths.ts';
import { newId } from './newId.ts';
import { subscriptionPrice } from './planPrice.ts';
import { groupsOwnedBy, statusOfGroup } from './standing.ts';

/**
 * Form data of a new group. `price` is the monthly price of the whole subscription, in currency units, not
 * cents.
 */
interface NewGroup {
  title: string;
  description: string;
  totalSlots: number;
  price: number;
  isPublic: boolean;
  frequency: Group['frequency'];
  /** How often the owner pays for the subscription. */
  subscription: Plan['duration'];
  relation: Relation;
  image: string | null;
  wantsPromotion: boolean;
}

const MAX_TEXT_LENGTH = 191;
const MAX_SLOTS = 10;
/** Maximum monthly price of a subscription, in currency units, not cents. */
const MAX_PRICE = 999.99;

/** Owners can have one open group per service, and any number of custom groups. */
export const canCreateGroup = (account: Account, serviceTag: string): boolean =>
  serviceTag === 'custom' ||
  !groupsOwnedBy(account).some(
    (group) => serviceOf(group).tag === serviceTag && statusOfGroup(group) !== 'ended',
  );

const isText = (text: string) => text.trim().length > 0 && text.length <= MAX_TEXT_LENGTH;

function assertValid(owner: Account, plan: Plan, input: NewGroup): void {
  const service = serviceOf({ planId: plan.id });
  if (!owner.risk.createNewGroup) refuse(403, 'USER_NOT_AUTHORIZED');
  if (!service.canCreate) refuse(400, 'SERVICE_NOT_ALLOWED');
  if (!canCreateGroup(owner, service.tag)) refuse(409, 'DUPLICATE_SHARE');
  if (!isText(input.title)) refuse(400, 'INVALID_TITLE');
  if (!isText(input.description)) refuse(400, 'INVALID_DESCRIPTION');
  if (input.isPublic && !plan.visibilityUpdatable) refuse(400, 'VISIBILITY_NOT_UPDATABLE');

  const maxSlots = plan.id === CUSTOM_PLAN ? MAX_SLOTS : plan.totalSlots;
  if (!Number.isInteger(input.totalSlots) || input.totalSlots < 1 || input.totalSlots > maxSlots)
    refuse(400, 'INVALID_SLOTS');
  const fixedPrice = subscriptionPrice(plan);
  const isValidPrice =
    fixedPrice === null
      ? input.price >= 0.01 && input.price <= MAX_PRICE
      : Math.abs(input.price - fixedPrice / 100) < 0.01;
  if (!isValidPrice) refuse(400, 'INVALID_PRICE');
}

/** All people in a group pay the same, including the owner. */
function sharePrice(plan: Plan, { price, totalSlots, frequency }: NewGroup): number {
  const peopleCount = (plan.id === CUSTOM_PLAN ? totalSlots : plan.totalSlots) + 1;
  return centsOf({ value: (price / peopleCount) * (frequency === 'annual' ? 12 : 1), currency: '' });
}

/** Custom groups are listed only after a review. */
export function createGroup(owner: Account, plan: Plan, input: NewGroup): Group {
  assertValid(owner, plan, input);
  const { title, description, totalSlots, isPublic, frequency, subscription, relation, image } = input;
  const price = sharePrice(plan, input);
  const group = newGroup({
    id: newId(),
    ownerId: owner.id,
    planId: plan.id,
    title: title.trim(),
    description: description.trim(),
    image,
    price,
    fee: feeFor(price),
    frequency,
    ...(plan.price === null && { subscription }),
    totalSlots,
    relation,
    marketCountry: owner.marketCountry,
    isVerified: plan.id !== CUSTOM_PLAN,
    isPublic,
    createdAt: new Date().toISOString(),
  });
  if (input.wantsPromotion) startFreeMonths(owner, group);
  state.groups.push(group);
  return group;
}
