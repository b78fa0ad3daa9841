import { SimpleStore } from '@/lib/BaseStore';
import { userStorage } from '@/services/userStorage';
import type { Id } from './ChatFrame';

type Records<Value> = Readonly<Record<Id, Value>>;

/** Stores one value per group in the user's local storage, synchronized between tabs. */
export class StoredByGroup<Value> extends SimpleStore {
  static override readonly byReference = ['records'];

  private records: Records<Value> = {};

  constructor(private readonly key: string) {
    super();
    userStorage.onChange(key, () => this.load({}));
  }

  override factory() {
    this.load({});
  }

  /**
   * `fallback` are the records if nothing is stored: a change keeps those in memory, as storing them may
   * fail.
   */
  private load(fallback: Records<Value>) {
    const json = userStorage.get(this.key);
    try {
      this.records = json === null ? fallback : Object(JSON.parse(json));
    } catch {
      this.records = {};
    }
  }

  of(groupId: Id): Value | undefined {
    return this.records[groupId];
  }

  /** Updates the value of a group. An undefined value removes it. */
  change(groupId: Id, update: (previous: Value | undefined) => Value | undefined) {
    // Another tab may have changed the stored values.
    this.load(this.records);
    const { [groupId]: previous, ...others } = this.records;
    const value = update(previous);
    this.records = value === undefined ? others : { ...others, [groupId]: value };
    userStorage.set(this.key, JSON.stringify(this.records));
  }
}
