import { autorun } from 'mobx';
import { describe, expect, it, vi } from 'vitest';
import { BaseStore, createInstance, createStore, resetSignedInStores } from './BaseStore';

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

  it('refuses a path that leads nowhere', () => {
    expect(() => createInstance(BasketStore).set('nothing.here', 1)).toThrow('nothing.here');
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
});
