import { autorun, observable, runInAction } from 'mobx';
import { expect, it } from 'vitest';
import { BaseStore, createInstance } from './BaseStore';
import { combineStores } from './combineStores';

const name = createInstance(
  class NameStore extends BaseStore {
    person!: { first: string };
    override factory() {
      this.person = { first: 'Ann' };
    }
    get initial() {
      return this.person.first.charAt(0);
    }
  },
);

const age = createInstance(
  class AgeStore extends BaseStore {
    years!: number;
    override factory() {
      this.years = 30;
    }
    grow() {
      this.years += 1;
    }
  },
);

it('forwards reads, writes and calls to the combined stores', () => {
  const person = combineStores(name, age);
  const values: string[] = [];
  autorun(() => values.push(`${person.initial} ${person.years}`));
  const { grow } = person;
  grow();
  person.set('person.first', 'Bea');
  person.set('years', 40);
  // @ts-expect-error There is no such field.
  person.set('person.last', 'Stone');
  person.reset();
  expect(values).toEqual(['A 30', 'A 31', 'B 31', 'B 40', 'A 40', 'A 30']);
  expect([name.person.first, age.years]).toEqual(['Ann', 30]);
});

it('follows a store that is replaced, and does not reset it', () => {
  const makeCounter = (count: number) =>
    createInstance(
      class Counter extends BaseStore {
        count = count;
        override factory() {
          this.count = count;
        }
        add() {
          this.count += 1;
        }
      },
    );
  const [first, second] = [makeCounter(1), makeCounter(10)];
  const currentStore = observable.box(first, { deep: false });
  const combined = combineStores(() => currentStore.get(), age);
  const counts: number[] = [];
  autorun(() => counts.push(combined.count));
  const { add } = combined;
  runInAction(() => currentStore.set(second));
  // A method stays bound to the store from which it was read.
  add();
  combined.add();
  combined.set('years', 50);
  combined.reset();
  expect(counts).toEqual([1, 10, 11]);
  expect([first.count, second.count, combined.years]).toEqual([2, 11, 30]);
});
