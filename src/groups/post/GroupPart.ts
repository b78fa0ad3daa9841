import { BaseStore } from '@/lib/BaseStore';
import type { OpenGroup } from './OpenGroup';

/** One matter of an opened group. It reaches the others through the group, whichever is on screen by then. */
export abstract class GroupPart extends BaseStore {
  readonly #group: () => OpenGroup;

  constructor(group: () => OpenGroup) {
    super();
    this.#group = group;
  }

  /** To hold on to, for whoever waits for an answer: `PostStore` may show another one when it comes. */
  get group(): OpenGroup {
    return this.#group();
  }
}
