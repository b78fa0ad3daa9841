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

  getCard(reply: Promise<Card | Error>) {
    return this.trackRequest('status.card', reply, ({ last4 }) => {
      this.card = { last4 };
    });
  }

  getOwner(reply: Promise<string | Error>) {
    const take = (owner: string) => {
      this.owner = owner;
    };
    return this.trackRequest('owner', reply, take, () => take('nobody'));
  }

  rename(name: string, reply: Promise<unknown>) {
    return this.trackChange(reply, () => {
      this.names.push(name);
    });
  }
}

/** A reply that comes when the test says so. */
function later<Reply>() {
  let resolve!: (reply: Reply) => void;
  const promise = new Promise<Reply>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
}

function seenBy<T>(read: () => T): T[] {
  const seen: T[] = [];
  autorun(() => {
    seen.push(read());
  });
  return seen;
}

describe('BaseStore', () => {
  it('starts with what the defaults step assigns, over declared values', () => {
    expect(createInstance(BasketStore).note).toBe('from factory');
  });

  it('writes one nested value and wakes only those who read it', () => {
    const store = createInstance(BasketStore);
    const basket = seenBy(() => store.status.basket);
    const price = seenBy(() => store.status.price);
    const added = seenBy(() => store.status.coupon);
    store.set('status.basket', 'SUCCESS');
    store.set('status.coupon', 'ERROR');
    expect(basket).toEqual(['PENDING', 'SUCCESS']);
    expect(price).toEqual(['PENDING']);
    expect(added).toEqual([undefined, 'ERROR']);
  });

  it('lets the compiler check a write, and takes any path that a form field is bound to', () => {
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

  it('follows what a screen reads through a method or a cached value', () => {
    const store = createInstance(BasketStore);
    const found = seenBy(() => store.find('tea')?.count);
    const total = seenBy(() => store._total);
    store.set('items', [{ name: 'tea', count: 2 }]);
    expect(found).toEqual([undefined, 2]);
    expect(total).toEqual([0, 2]);
  });

  it('resets through a subclass, and leaves a store without defaults alone', () => {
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

describe('A question of a store', () => {
  it('says how it stands, and whether it worked', async () => {
    const store = createInstance(CardStore);
    const seen = seenBy(() => [store.status.card, store.card?.last4]);
    expect(await store.getCard(Promise.resolve({ last4: '4242' }))).toBe(true);
    expect(seen).toEqual([
      ['PENDING', undefined],
      ['SUCCESS', '4242'],
    ]);
  });

  it.each([
    ['handed over', () => Promise.resolve(refusal)],
    ['raised', () => Promise.reject(refusal)],
  ])('keeps what was known when its failure is %s', async (_how, fail) => {
    const store = createInstance(CardStore);
    await store.getCard(Promise.resolve({ last4: '4242' }));
    expect(await store.getCard(fail())).toBe(false);
    expect([store.status.card, store.card?.last4]).toEqual(['ERROR', '4242']);
    expect(await store.getOwner(fail())).toBe(false);
    expect(store.owner).toBe('nobody');
  });

  it('has failed when its answer can’t be read', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const store = createInstance(CardStore);
    expect(await store.getCard(Promise.resolve(null as never))).toBe(false);
    expect(store.status.card).toBe('ERROR');
  });

  it('is overtaken by a newer one of the same name only', async () => {
    const store = createInstance(CardStore);
    const [slow, owner] = [later<Card>(), later<string>()];
    const asked = [store.getCard(slow.promise), store.getOwner(owner.promise)];
    await store.getCard(Promise.resolve({ last4: '1111' }));
    slow.resolve({ last4: '4242' });
    owner.resolve('Ann');
    expect(await Promise.all(asked)).toEqual([undefined, true]);
    expect([store.card?.last4, store.owner]).toEqual(['1111', 'Ann']);
  });

  it.each([
    ['the store was reset', (store: CardStore) => store.reset()],
    ['the user signed out', resetSignedInStores],
  ])('changes nothing after %s', async (_what, leave) => {
    const store = createInstance(CardStore);
    const card = later<Card | Error>();
    const asked = store.getCard(card.promise);
    leave(store);
    card.resolve(refusal);
    expect(await asked).toBeUndefined();
    expect(store.status.card).toBe('PENDING');
  });

  it('can be dropped while the store keeps what it holds', async () => {
    const store = createInstance(CardStore);
    await store.getCard(Promise.resolve({ last4: '4242' }));
    const asked = store.getCard(Promise.resolve({ last4: '1111' }));
    store.cancelRequests();
    expect([await asked, store.card?.last4]).toEqual([undefined, '4242']);
  });
});

it('takes over every change that a service has made, but not for the next user', async () => {
  const store = createInstance(CardStore);
  const [first, last] = [later(), later()];
  const changes = [store.rename('Ann', first.promise), store.rename('Bea', last.promise)];
  last.resolve('done');
  store.reset();
  first.resolve('done');
  expect(await Promise.all(changes)).toEqual([true, true]);
  expect(store.names.toSorted()).toEqual(['Ann', 'Bea']);

  const tooLate = later();
  const change = store.rename('Carl', tooLate.promise);
  resetSignedInStores();
  tooLate.resolve('done');
  expect(await change).toBeUndefined();
  expect(store.names).toHaveLength(2);
});

it('resets every app-wide store at sign-out, also after one that fails, and no other', () => {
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
