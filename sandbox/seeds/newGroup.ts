/*
 * Builds complete groups, memberships and secrets from a few given values, for the other seeds.
 * The plan supplies price, period and slots of a group, and the finished group is then passed on
 * to create its members and its secret. Ages are calculated from ids instead of at random, so the
 * same id gives the same age on each run.
 */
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

/** Creates an open group with the defaults of its plan. `overrides` replaces them. */
export function newGroup(
  overrides: Partial<Group> & Pick<Group, 'id' | 'ownerId' | 'planId' | 'title' | 'description'>,
): Group {
  // The plan must exist. The cast hides a missing one from the compiler, and reading its price
  // would throw.
  const plan = plans.get(overrides.planId) as Plan;
  const marketCountry = overrides.marketCountry ?? 'IT';
  const price = overrides.price ?? plan.price ?? 450;
  // The fee follows the final price, including an overridden one. Group 410_001 gets a remainder
  // of 29 and is 39 days old.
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
    createdAt: daysAgo(10 + ((overrides.id * 29) % 400)),
    closedAt: null,
    ...overrides,
  };
}

/** Creates a member who has paid and joined weeks ago. `overrides` replaces the defaults. */
export function newMembership(
  group: Group,
  accountId: number,
  id: number,
  overrides: Partial<Membership> = {},
): Membership {
  // Between 2 and 106 days. Id 510_001 gives 93, so a monthly member has 27 days left and an
  // annual one 272.
  const joinedDaysAgo = 2 + (id % 9) * 13;
  // With another status, such as "ended", both dates stay null unless the caller sets them.
  const hasPaid = !overrides.status || overrides.status === 'joiner';
  return {
    id,
    groupId: group.id,
    accountId,
    status: 'joiner',
    relation: group.relation,
    wasInvited: false,
    askedAt: daysAgo(joinedDaysAgo + 1),
    joinedAt: hasPaid ? daysAgo(joinedDaysAgo) : null,
    expiresAt:
      hasPaid && !group.lessons
        ? inDays(group.frequency === 'annual' ? 365 - joinedDaysAgo : 30 - (joinedDaysAgo % 30))
        : null,
    promoTag: null,
    ...overrides,
  };
}

export function newSecret(group: Group, overrides: Partial<Secret> = {}): Secret {
  const { serviceTag } = plans.get(group.planId) as Plan;
  // A service that isn't found counts as one that uses an address.
  const usesAddress = !services.get(serviceTag)?.secretTypes.includes('USERNAME_AND_PASSWORD');
  const content = usesAddress
    ? { street: 'Via Roma 12', cap: '40121', city: 'Bologna', link: 'https://invite.example/family/8f3k2' }
    : { username: `group-${group.id}@shared.example`, password: `Sunny-Otter-${group.id}` };
  return {
    groupId: group.id,
    type: usesAddress ? 'ADDRESS' : 'USERNAME_AND_PASSWORD',
    encrypted: encrypt(JSON.stringify(content)),
    verdicts: {},
    seenBy: [],
    ...overrides,
  };
}
