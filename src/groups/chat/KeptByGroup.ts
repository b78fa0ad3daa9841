import { pageStorage } from '@/device/pageStorage';
import { SimpleStore } from '@/lib/BaseStore';
import { session, userOf } from '@/services/session';
import type { Id } from './ChatFrame';

type Records<Value> = Readonly<Record<Id, Value>>;

/** Another person's words are not shown. */
function read<Value>(key: string, otherwise: Records<Value> = {}): Records<Value> {
  const stored = pageStorage.get(key);
  if (stored === null) return otherwise;
  try {
    const { owner, drafts } = JSON.parse(stored);
    return owner === userOf(session.token) ? Object(drafts) : {};
  } catch {
    return {};
  }
}

/** What somebody leaves in the chats, by group. It outlives a lost connection, another group and a reload. */
export class KeptByGroup<Value> extends SimpleStore {
  static override readonly byReference = ['records'];

  private records: Records<Value>;

  constructor(private readonly key: string) {
    super();
    this.records = read(key);
  }

  override reset() {
    super.reset();
    this.records = {};
    pageStorage.remove(this.key);
  }

  of(groupId: Id): Value | undefined {
    return this.records[groupId];
  }

  /** Changes what is kept of a group: nothing ends it. */
  change(groupId: Id, next: (former: Value | undefined) => Value | undefined) {
    // Another tab may have written since.
    const { [groupId]: former, ...others } = read(this.key, this.records);
    const value = next(former);
    this.records = value === undefined ? others : { ...others, [groupId]: value };
    pageStorage.set(this.key, JSON.stringify({ owner: userOf(session.token), drafts: this.records }));
  }
}
