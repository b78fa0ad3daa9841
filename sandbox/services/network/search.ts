import { type Context, Hono } from 'hono';
import type { Env } from '../../http.ts';
import { pageOf } from '../../paging.ts';
import { matches } from '../../plainText.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { Group } from '../../seeds/groups.ts';
import { DAY, MINUTE } from '../../seeds/time.ts';
import { fullName, personHit } from '../../shapes/people.ts';
import { searchHit } from '../../shapes/searchHit.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { phoneBookOf } from '../../world/addressBook.ts';
import { contactsOf } from '../../world/contacts.ts';
import { findAccount, planOf, serviceOf } from '../../world/find.ts';
import { trustOf } from '../../world/missions.ts';
import { groupsOfMarket } from '../../world/network.ts';
import { freeSlots } from '../../world/standing.ts';
import { starsOf } from '../../world/starsOf.ts';
import { secretStatusOf } from '../../world/vault.ts';
import { hasVerifiedIdentity } from '../../world/verification.ts';

const age = (time: string | null): number => Date.now() - Date.parse(time ?? '');
const ownerOf = (group: Group) => findAccount(group.ownerId);

const filters: Record<string, (group: Group) => boolean> = {
  identity_verified: (group) => hasVerifiedIdentity(ownerOf(group)),
  validated_credentials: (group) => secretStatusOf(group) === 'VALID',
  online_now: (group) => age(ownerOf(group).lastSession) < 5 * MINUTE,
  today_last_access: (group) => age(ownerOf(group).lastSession) < DAY,
  six_month_member: (group) => age(ownerOf(group).createdAt) > 182 * DAY,
  one_slot_available: (group) => freeSlots(group) === 1,
};

/** Caches the result per owner, because an owner may have many groups. */
function byOwner(compute: (owner: Account) => number) {
  const cache = new Map<number, number>();
  return (group: Group): number => {
    const ownerValue = cache.get(group.ownerId) ?? compute(ownerOf(group));
    cache.set(group.ownerId, ownerValue);
    return ownerValue;
  };
}

const sortKeys: Record<string, () => (group: Group) => number> = {
  'admin.trust': () => byOwner(trustOf),
  'admin.ratings': () => byOwner(starsOf),
  createdAt: () => (group) => Date.parse(group.createdAt),
};

/** Accepts repeated query parameters as well as comma-separated values. */
const listOf = (c: Context, name: string): string[] =>
  (c.req.queries(name) ?? []).flatMap((text) => text.split(',')).filter(Boolean);

/** Groups with a free slot that meet all criteria. With `onlyCompleted`, full groups instead. */
function search(c: Context, groups: Group[]) {
  const tags = listOf(c, 'tags');
  const categories = listOf(c, 'categories');
  const conditions = listOf(c, 'filters').flatMap((name) => filters[name] ?? []);
  const areFull = c.req.query('onlyCompleted') === 'true';
  const matchingGroups = groups.filter((group) => {
    const service = serviceOf(group);
    return (
      (freeSlots(group) === 0) === areFull &&
      (!tags.length || tags.includes(service.tag) || tags.includes(planOf(group).tag)) &&
      (!categories.length || service.categories.some((one) => categories.includes(one))) &&
      matches(`${group.title} ${service.name} ${planOf(group).name}`, c.req.query('q')) &&
      conditions.every((isMet) => isMet(group))
    );
  });
  const direction = c.req.query('direction') === 'asc' ? 1 : -1;
  for (const sortKey of listOf(c, 'props')
    .flatMap((name) => sortKeys[name]?.() ?? [])
    .reverse()) {
    matchingGroups.sort((one, other) => direction * (sortKey(one) - sortKey(other)));
  }
  return c.json(pageOf(c, matchingGroups).map(searchHit));
}

const marketOfGuest = (c: Context) => groupsOfMarket(c.req.query('marketCountry') || 'IT');

export const groupSearch = new Hono<Env>()
  .get('/carousel/search', signedInWithBareToken, (c) =>
    search(c, groupsOfMarket(c.req.query('marketCountry') || c.var.account.marketCountry)),
  )
  .get('/carousel/byCategories', signedInWithBareToken, (c) =>
    search(c, groupsOfMarket(c.var.account.marketCountry)),
  )

  .get('/carousel/byServiceLikes', signedInWithBareToken, (c) => {
    const { marketCountry, serviceLikes } = c.var.account;
    return search(
      c,
      groupsOfMarket(marketCountry).filter((group) => serviceLikes.includes(serviceOf(group).tag)),
    );
  })

  .get('/carousel/byFriends', signedInWithBareToken, (c) => {
    const friends = contactsOf(c.var.account).map(({ id }) => id);
    return search(
      c,
      groupsOfMarket(c.var.account.marketCountry).filter(({ ownerId }) => friends.includes(ownerId)),
    );
  })

  .get('/carousel/publicSearch', (c) => search(c, marketOfGuest(c)))
  .get('/carousel/publicByCategories', (c) => search(c, marketOfGuest(c)))

  /** Searches groups and people at once; returns a few of each. */
  .get('/carousel/networkMultiSearch', signedInWithBareToken, (c) => {
    const { account } = c.var;
    const query = c.req.query('q');
    const contacts = contactsOf(account);
    const people = state.accounts.filter(
      (person) =>
        person !== account &&
        person.marketCountry === account.marketCountry &&
        matches(fullName(person), query),
    );
    const groups = groupsOfMarket(account.marketCountry).filter((group) =>
      matches(`${group.title} ${serviceOf(group).name}`, query),
    );
    const firstHits = (accounts: typeof people) => accounts.slice(0, 4).map((one) => personHit(one, account));
    return c.json({
      posts: groups.slice(0, 8).map(searchHit),
      contacts: firstHits(people.filter((one) => contacts.includes(one))),
      phoneBookUsers: firstHits(phoneBookOf(account).filter((one) => matches(fullName(one), query))),
      users: firstHits(people.filter((one) => !contacts.includes(one))),
    });
  });
