/*
 * Fills the state with many accounts, contacts, groups and memberships by copying existing records
 * in rotation. Copies get new ids and a number in their name or title.
 */
import type { Account } from '../seeds/accounts.ts';
import { groupsOfMarkets } from '../seeds/groupsOfMarkets.ts';
import { newMembership } from '../seeds/newGroup.ts';
import { state } from '../state.ts';
import { newId } from '../world/newId.ts';

/** Creates `size` accounts and connects them with a user. */
export function addFriends(person: Account, size: number): void {
  // Collected once before the loop, so new friends don't become models themselves.
  const models = state.accounts.filter((one) => one.marketCountry === person.marketCountry && !one.about);
  for (let friendIndex = 0; friendIndex < size; friendIndex += 1) {
    const model = models[friendIndex % models.length];
    // Without models, the index is NaN and nothing is found, so the loop ends.
    if (!model) return;
    const id = newId();
    // Numbers start at 2, as the model is the first. With 40 models, friends 0 to 39 get 2 and
    // friend 40 gets 3.
    const surname = `${model.surname} ${Math.floor(friendIndex / models.length) + 2}`;
    state.accounts.push({ ...model, id, surname, email: `friend${id}@people.test`, cellphone: null });
    state.contacts.push({
      id: newId(),
      accountId: person.id,
      friendId: id,
      relation: 'FRIEND',
      status: 'CONNECTED',
      createdAt: new Date().toISOString(),
    });
  }
}

/** Adds many groups to test endless lists: copies of the initial groups, with other owners and members. */
export function addCrowd(size: number): void {
  const models = groupsOfMarkets().groups;
  for (let groupIndex = 0; groupIndex < size; groupIndex += 1) {
    const model = models[groupIndex % models.length];
    if (!model) return;
    const people = state.accounts.filter((one) => one.marketCountry === model.marketCountry && !one.about);
    // Neighbouring indexes give different people until the list wraps around, so the owner at 0 is
    // not also a member if there are more people than slots.
    const personAt = (index: number) => people[(groupIndex * 7 + index) % people.length]?.id ?? model.ownerId;
    const id = newId();
    const round = Math.floor(groupIndex / models.length) + 2;
    const group = { ...model, id, ownerId: personAt(0), title: `${model.title} ${round}` };
    state.groups.push(group);
    // Varies how full the groups are: with 4 slots, group indexes 0 to 4 get 0 to 4 members, and
    // index 5 gets none again.
    for (let slot = 1; slot <= groupIndex % (model.totalSlots + 1); slot += 1) {
      state.memberships.push(newMembership(group, personAt(slot), newId()));
    }
  }
}
