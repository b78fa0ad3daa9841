import { sleep } from '@/lib/sleep';
import { withTimeout } from '@/lib/withTimeout';
import { AppError, type ErrorValue, failureKind, isError } from '../AppError';
import { networkClient } from '../clients';
import { confirmChange } from '../confirmChange';
import { invalidate } from '../sharedCache';
import { invalidateGroupLists } from './groupLists';
import type { RelationKind } from './postFormRules';

/** What the network service has to know of a new group. What is left out isn't sent. */
export interface NewGroup {
  title: string | undefined;
  description: string | undefined;
  categoryId: number | string | undefined;
  /** Slots for members. */
  totalAvailability: number | string;
  /** What the whole subscription costs a month. The service works out the share of each. */
  price: number;
  isPublic: boolean;
  frequency: string;
  relation: RelationKind | '';
  subscription: 'MONTHLY' | 'ANNUAL';
  /** The plan. */
  serviceId: number;
  lowServicesAvailability?: true | undefined;
  promoId?: number | undefined;
  coverData?: File | undefined;
  coverLink?: string | undefined;
}

export interface CreatedGroup {
  id: number;
  title: string;
  description: string | null;
}

interface Titled {
  title: string | undefined;
  description: string | null | undefined;
}

/** What the service is to know of a group. The title and text travel as a part of their own. */
export function groupForm<Group extends Titled>({ title, description, ...fields }: Group): FormData {
  const form = new FormData();
  const wrapper = JSON.stringify({ title, description });
  form.append('wrapper', new Blob([wrapper], { type: 'application/json' }));
  for (const [name, value] of Object.entries(fields)) {
    if (value instanceof File) form.append(name, value);
    else if (value !== undefined) form.append(name, String(value));
  }
  return form;
}

/** So long a new group waits for the list of the others. */
const PATIENCE_MS = 3000;
/** So long that list is asked for once the group is on its way. */
const LOOK_UP_MS = 30_000;
const PAUSE_MS = 1000;

async function ownGroups(): Promise<CreatedGroup[] | ErrorValue> {
  const groups = await networkClient.get<Record<string, { details?: CreatedGroup }> | null>('mines');
  return isError(groups) ? groups : Object.values(groups ?? {}).flatMap(({ details }) => details ?? []);
}

/** The connection that has lost the answer may be gone for a while: the list comes once it is back. */
async function ownGroupsInTheEnd(): Promise<CreatedGroup[] | ErrorValue> {
  const start = Date.now();
  for (;;) {
    const groups = await ownGroups();
    const isOver = navigator.onLine && Date.now() - start > LOOK_UP_MS;
    if (isOver || !isError(groups) || failureKind(groups) !== 'unanswered') return groups;
    await sleep(PAUSE_MS);
  }
}

/** An answer that doesn't say which group it is about is none: the group is then found among the user's own. */
async function openGroup(group: NewGroup): Promise<CreatedGroup | ErrorValue> {
  const answer = await networkClient.post<{ details?: Partial<CreatedGroup> } | null>(
    'sharingPost/create',
    groupForm(group),
  );
  if (isError(answer)) return answer;
  const { id, title = group.title ?? '', description = group.description ?? null } = answer?.details ?? {};
  return id ? { id, title, description } : AppError.create();
}

/**
 * Creates a group. One whose answer got lost is found among the user's own, by what was there before: the clock of a phone
 * wouldn't tell which is the new one. A late or refused list holds nobody up. Gives the group, or why there is none.
 */
export async function createGroup(group: NewGroup): Promise<CreatedGroup | ErrorValue> {
  const former = await withTimeout(ownGroups(), PATIENCE_MS);
  let found: CreatedGroup | undefined;
  const answer = await confirmChange(openGroup(group), async () => {
    if (!former || isError(former)) return undefined;
    const now = await ownGroupsInTheEnd();
    if (isError(now)) return undefined;
    const known = former.map(({ id }) => id);
    found = now.find(({ id, title }) => !known.includes(id) && title === group.title?.trim());
    return found !== undefined;
  });
  if (isError(answer)) return answer;
  invalidateGroupLists();
  // Nobody creates a second group of the same service, or uses a promotion for new owners twice.
  invalidate('/carousel/getServicesByCategories', '/promo/get_user_promo');
  return answer ?? (found as CreatedGroup);
}
