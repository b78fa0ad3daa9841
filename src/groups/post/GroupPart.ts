import { BaseStore } from '@/lib/BaseStore';
import type { OpenGroup } from './OpenGroup';

/**
 * Base class for the parts of an `OpenGroup`, such as its payment or its settings. A part accesses the other
 * ones through `group`.
 */
export abstract class GroupPart extends BaseStore {
  readonly #group: () => OpenGroup;

  constructor(group: () => OpenGroup) {
    super();
    this.#group = group;
  }

  /** Keep a reference to this before an `await`: `PostStore` may contain another group afterwards. */
  get group(): OpenGroup {
    return this.#group();
  }
}
