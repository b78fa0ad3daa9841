import { groupsOfMarkets } from '../seeds/groupsOfMarkets.ts';
import { newMembership } from '../seeds/newGroup.ts';
import { state } from '../state.ts';
import { newId } from '../world/newId.ts';

/** Fills the network with groups, for lists that never end: like those that are there, with other people in them. */
export function addCrowd(size: number): void {
  const models = groupsOfMarkets().groups;
  for (let made = 0; made < size; made += 1) {
    const model = models[made % models.length];
    if (!model) return;
    const people = state.accounts.filter((one) => one.marketCountry === model.marketCountry && !one.about);
    const personAt = (place: number) => people[(made * 7 + place) % people.length]?.id ?? model.ownerId;
    const id = newId();
    const round = Math.floor(made / models.length) + 2;
    const group = { ...model, id, ownerId: personAt(0), title: `${model.title} ${round}` };
    state.groups.push(group);
    for (let place = 1; place <= made % (model.totalSlots + 1); place += 1) {
      state.memberships.push(newMembership(group, personAt(place), newId()));
    }
  }
}
