import { autorun } from 'mobx';
import { describe, expect, it, vi } from 'vitest';
import { BaseStore, createInstance, createStore, type LoadStatus, resetSignedInStores } from './BaseStore';

class BasketStore extends BaseStore {
  items!: { name: string; count: number }[];
  status!: Record<string, string>;
  note = 'declared';

  override factory() {
    this.items = [];
    this.status = { basket: 'PENDING', price: 'PENDING' };
    this.note = 'from factory';
  }

  find(name: string) {
    return this.items.find((item) => item.name === name);
  }

  get _total() {
    return this.items.reduce((sum, item) => sum + item.count, 0);
  }
}

class GiftBasketStore extends BasketStore {
  ribbon = 'red';
  override reset() {
    super.reset();
    this.ribbon = 'none';
  }
}

class BareStore extends BaseStore {
  language = 'it';
}

interface Card {
  last4: string;
}

const refusal = new Error('refused');

class CardStore extends BaseStore {
  card!: Card | undefined;
  owner!: string | undefined;
  names!: string[];
  status!: { card: LoadStatus };

  override factory() {
    this.card = undefined;
    this.owner = undefined;
    this.names = [];
    this.status = { card: 'PENDING' };
  }

  getCard(response: Promise<Card | Error>) {
    return this.trackRequest('status.card', response, ({ last4 }) => {
      this.card = { last4 };
    });
  }

  getOwner(response: Promise<string | Error>) {
    const setOwner = (owner: string) => {
      this.owner = owner;
    };
    return this.trackRequest('owner', response, setOwner, () => setOwner('nobody'));
  }

  rename(name: string, response: Promise<unknown>) {
    return this.trackChange(response, () => {
      this.names.push(name);
    });
  }
}

function deferred<Data>() {
  let resolve!: (response: Data) => void;
  const promise = new Promise<Data>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
}

function observedValues<T>(read: () => T): T[] {
  const values: T[] = [];
  autorun(() => {
    values.push(read());
  });
  return values;
}

describe('BaseStore', () => {
  it('applies the defaults of `factory` over initial field values', () => {
    expect(createInstance(BasketStore).note).toBe('from factory');
  });

  it('updates only the observers of the changed field', () => {
    const store = createInstance(BasketStore);
    const basket = observedValues(() => store.status.basket);
    const price = observedValues(() => store.status.price);
    const added = observedValues(() => store.status.coupon);
    store.set('status.basket', 'SUCCESS');
    store.set('status.coupon', 'ERROR');
    expect(basket).toEqual(['PENDING', 'SUCCESS']);
    expect(price).toEqual(['PENDING']);
    expect(added).toEqual([undefined, 'ERROR']);
  });

  it('type-checks literal paths and accepts dynamic ones', () => {
    const store = createInstance(BasketStore);
    // @ts-expect-error There is no such field.
    store.set('notes', 'mistyped');
    // @ts-expect-error It holds a text.
    store.set('note', 5);
    const entry: string = 'status.basket';
    store.set(entry, 'SUCCESS');
    expect(store.status.basket).toBe('SUCCESS');
    expect(() => store.set(`${entry}.here`, 1)).toThrow('status.basket.here');
  });

  it('tracks reads through methods and cached getters', () => {
    const store = createInstance(BasketStore);
    const counts = observedValues(() => store.find('tea')?.count);
    const total = observedValues(() => store._total);
    store.set('items', [{ name: 'tea', count: 2 }]);
    expect(counts).toEqual([undefined, 2]);
    expect(total).toEqual([0, 2]);
  });

  it('resets through a subclass, and ignores a store without `factory`', () => {
    const gift = createInstance(GiftBasketStore);
    gift.set('note', 'changed');
    gift.reset();
    expect([gift.note, gift.ribbon]).toEqual(['from factory', 'none']);
    const bare = createInstance(BareStore);
    bare.set('language', 'es');
    bare.reset();
    expect(bare.language).toBe('es');
  });
});

describe('A tracked request', () => {
  it('updates the status and resolves to true on success', async () => {
    const store = createInstance(CardStore);
    const states = observedValues(() => [store.status.card, store.card?.last4]);
    expect(await store.getCard(Promise.resolve({ last4: '4242' }))).toBe(true);
    expect(states).toEqual([
      ['PENDING', undefined],
      ['SUCCESS', '4242'],
    ]);
  });

  it.each([
    ['returned', () => Promise.resolve(refusal)],
    ['thrown', () => Promise.reject(refusal)],
  ])('keeps the former data when its error is %s', async (_how, fail) => {
    const store = createInstance(CardStore);
    await store.getCard(Promise.resolve({ last4: '4242' }));
    expect(await store.getCard(fail())).toBe(false);
    expect([store.status.card, store.card?.last4]).toEqual(['ERROR', '4242']);
    expect(await store.getOwner(fail())).toBe(false);
    expect(store.owner).toBe('nobody');
  });

  it('fails when the response is malformed', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const store = createInstance(CardStore);
    expect(await store.getCard(Promise.resolve(null as never))).toBe(false);
    expect(store.status.card).toBe('ERROR');
  });

  it('is superseded only by a newer request of the same name', async () => {
    const store = createInstance(CardStore);
    const [slow, owner] = [deferred<Card>(), deferred<string>()];
    const request = [store.getCard(slow.promise), store.getOwner(owner.promise)];
    await store.getCard(Promise.resolve({ last4: '1111' }));
    slow.resolve({ last4: '4242' });
    owner.resolve('Ann');
    expect(await Promise.all(request)).toEqual([undefined, true]);
    expect([store.card?.last4, store.owner]).toEqual(['1111', 'Ann']);
  });

  it.each([
    ['the store was reset', (store: CardStore) => store.reset()],
    ['the user signed out', resetSignedInStores],
  ])('is ignored after %s', async (_case, leave) => {
    const store = createInstance(CardStore);
    const card = deferred<Card | Error>();
    const request = store.getCard(card.promise);
    leave(store);
    card.resolve(refusal);
    expect(await request).toBeUndefined();
    expect(store.status.card).toBe('PENDING');
  });

  it('can be cancelled without changing the store', async () => {
    const store = createInstance(CardStore);
    await store.getCard(Promise.resolve({ last4: '4242' }));
    const request = store.getCard(Promise.resolve({ last4: '1111' }));
    store.cancelRequests();
    expect([await request, store.card?.last4]).toEqual([undefined, '4242']);
  });
});

it('applies changes in any order and after a reset, but not after sign-out', async () => {
  const store = createInstance(CardStore);
  const [first, last] = [deferred(), deferred()];
  const changes = [store.rename('Ann', first.promise), store.rename('Bea', last.promise)];
  last.resolve('done');
  store.reset();
  first.resolve('done');
  expect(await Promise.all(changes)).toEqual([true, true]);
  expect(store.names.toSorted()).toEqual(['Ann', 'Bea']);

  const tooLate = deferred();
  const change = store.rename('Carl', tooLate.promise);
  resetSignedInStores();
  tooLate.resolve('done');
  expect(await change).toBeUndefined();
  expect(store.names).toHaveLength(2);
});

it('resets all app-wide stores at sign-out, even if one of them throws', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  createStore(
    class BrokenStore extends BaseStore {
      override reset() {
        throw new Error('broken');
      }
    },
  );
  const basket = createStore(BasketStore);
  const owned = createInstance(BasketStore);
  basket.set('note', 'of the first user');
  owned.set('note', 'kept');
  resetSignedInStores();
  expect([basket.note, owned.note]).toEqual(['from factory', 'kept']);
  expect(log).toHaveBeenCalledOnce();
});
