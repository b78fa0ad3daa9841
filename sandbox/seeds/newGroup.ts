import { encrypt } from '../encryption.ts';
import { feeFor } from '../world/fee.ts';
import type { Plan } from './catalogue.ts';
import type { Group, Membership, Secret } from './groups.ts';
import { moneySeeds } from './money.ts';
import { planSeeds } from './plans.ts';
import { serviceSeeds } from './services.ts';
import { daysAgo, inDays } from './time.ts';

const plans = new Map(planSeeds().map((plan) => [plan.id, plan]));
const services = new Map(serviceSeeds().map((service) => [service.tag, service]));
const { currencies } = moneySeeds();

/** Creates an open group with the defaults of its plan. `given` overrides them. */
export function newGroup(
  given: Partial<Group> & Pick<Group, 'id' | 'ownerId' | 'planId' | 'title' | 'description'>,
): Group {
  const plan = plans.get(given.planId) as Plan;
  const marketCountry = given.marketCountry ?? 'IT';
  const price = given.price ?? plan.price ?? 450;
  return {
    image: null,
    price,
    fee: feeFor(price),
    currency: currencies[marketCountry] ?? 'EUR',
    frequency: plan.duration === 'ANNUAL' ? 'annual' : 'monthly',
    totalSlots: plan.totalSlots,
    relation: plan.relation,
    marketCountry,
    isVerified: true,
    isPublic: true,
    isHidden: false,
    createdAt: daysAgo(10 + ((given.id * 29) % 400)),
    closedAt: null,
    ...given,
  };
}

/** Creates a member who has paid and joined weeks ago. `given` overrides the defaults. */
export function newMembership(
  group: Group,
  accountId: number,
  id: number,
  given: Partial<Membership> = {},
): Membership {
  const since = 2 + (id % 9) * 13;
  const hasPaid = !given.status || given.status === 'joiner';
  return {
    id,
    groupId: group.id,
    accountId,
    status: 'joiner',
    relation: group.relation,
    wasInvited: false,
    askedAt: daysAgo(since + 1),
    joinedAt: hasPaid ? daysAgo(since) : null,
    expiresAt:
      hasPaid && !group.lessons
        ? inDays(group.frequency === 'annual' ? 365 - since : 30 - (since % 30))
        : null,
    promoTag: null,
    ...given,
  };
}

export function newSecret(group: Group, given: Partial<Secret> = {}): Secret {
  const { serviceTag } = plans.get(group.planId) as Plan;
  const byAddress = !services.get(serviceTag)?.secretTypes.includes('USERNAME_AND_PASSWORD');
  const content = byAddress
    ? { street: 'Via Roma 12', cap: '40121', city: 'Bologna', link: 'https://invite.example/family/8f3k2' }
    : { username: `group-${group.id}@shared.example`, password: `Sunny-Otter-${group.id}` };
  return {
    groupId: group.id,
    type: byAddress ? 'ADDRESS' : 'USERNAME_AND_PASSWORD',
    encrypted: encrypt(JSON.stringify(content)),
    verdicts: {},
    seenBy: [],
    ...given,
  };
}
