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

it('shows several stores as one', () => {
  const person = combineStores(name, age);
  const seen: string[] = [];
  autorun(() => seen.push(`${person.initial} ${person.years}`));
  const { grow } = person;
  grow();
  person.set('person.first', 'Bea');
  person.set('years', 40);
  // @ts-expect-error There is no such field.
  person.set('person.last', 'Stone');
  person.reset();
  expect(seen).toEqual(['A 30', 'A 31', 'B 31', 'B 40', 'A 40', 'A 30']);
  expect([name.person.first, age.years]).toEqual(['Ann', 30]);
});

it('follows a part that another store takes the place of, and leaves emptying it to others', () => {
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
  const current = observable.box(first, { deep: false });
  const face = combineStores(() => current.get(), age);
  const seen: number[] = [];
  autorun(() => seen.push(face.count));
  const { add } = face;
  runInAction(() => current.set(second));
  // Whoever holds on to the former one still reaches it.
  add();
  face.add();
  face.set('years', 50);
  face.reset();
  expect(seen).toEqual([1, 10, 11]);
  expect([first.count, second.count, face.years]).toEqual([2, 11, 30]);
});
