import { describe, expect, it } from 'vitest';
import { BaseStore, createInstance } from '@/lib/BaseStore';
import { storeDefaults } from './storeDefaults';

class InterestsStore extends BaseStore {
  interests!: Record<string, { done: boolean | null }>;
  members!: { name: string | null }[];

  override factory() {
    this.interests = storeDefaults.interests;
    this.members = storeDefaults.post.members;
  }
}

describe('storeDefaults', () => {
  it('comes back untouched after a reset, one field beside the other', () => {
    const store = createInstance(InterestsStore);
    store.set('interests.music.done', true);
    store.set('members.0.name', 'Ann');
    expect(store.interests.sport?.done).toBeNull();
    store.reset();
    expect(store.interests.music?.done).toBeNull();
    expect(store.members).toEqual([expect.objectContaining({ name: null, trust: null })]);
  });

  it('shares nothing between two readers', () => {
    const { interests } = storeDefaults;
    Object.assign(interests.music, { done: true });
    expect([interests.sport.done, storeDefaults.interests.music.done]).toEqual([null, null]);
  });
});
