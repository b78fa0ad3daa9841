import { latestOnly } from '@/lib/latestOnly';
import { sleep } from '@/lib/sleep';
import { withTimeout } from '@/lib/withTimeout';
import { AppError, type ErrorValue, failureKind, isError } from '../AppError';
import { networkClient } from '../clients';
import { confirmChange } from '../confirmChange';
import { invalidate } from '../sharedCache';
import { invalidateGroupLists } from './groupLists';
import type { RelationKind } from './postFormRules';

/** Fields of the request to create a group. Undefined fields aren't sent. */
export interface NewGroup {
  title: string | undefined;
  description: string | undefined;
  categoryId: number | string | undefined;
  /** Slots for members. */
  totalAvailability: number | string;
  /** Monthly price of the whole subscription. The service calculates each member's share. */
  price: number;
  isPublic: boolean;
  frequency: string;
  relation: RelationKind | '';
  subscription: 'MONTHLY' | 'ANNUAL';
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

interface GroupTexts {
  title: string | undefined;
  description: string | null | undefined;
}

/** Builds the form for a group. The service expects title and description in a separate JSON part. */
export function groupForm<Group extends GroupTexts>({ title, description, ...fields }: Group): FormData {
  const form = new FormData();
  const wrapper = JSON.stringify({ title, description });
  form.append('wrapper', new Blob([wrapper], { type: 'application/json' }));
  for (const [name, value] of Object.entries(fields)) {
    if (value instanceof File) form.append(name, value);
    else if (value !== undefined) form.append(name, String(value));
  }
  return form;
}

/** Timeout of the list of the user's groups, which is loaded before the new group is created. */
const LIST_TIMEOUT_MS = 3000;
/** Maximum time for retrying to load the list after the response to the new group was lost. */
const MAX_RETRY_TIME_MS = 30_000;
const RETRY_INTERVAL_MS = 1000;

async function fetchOwnGroups(): Promise<CreatedGroup[] | ErrorValue> {
  const groups = await networkClient.get<Record<string, { details?: CreatedGroup }> | null>('mines');
  return isError(groups) ? groups : Object.values(groups ?? {}).flatMap(({ details }) => details ?? []);
}

/** Loads the user's groups. Retries until the connection is back. */
async function fetchOwnGroupsWithRetry(): Promise<CreatedGroup[] | ErrorValue> {
  const start = Date.now();
  for (;;) {
    const groups = await fetchOwnGroups();
    const isOver = navigator.onLine && Date.now() - start > MAX_RETRY_TIME_MS;
    if (isOver || !isError(groups) || failureKind(groups) !== 'unanswered') return groups;
    await sleep(RETRY_INTERVAL_MS);
  }
}

/**
 * Sends the new group. A response without an id counts as an error; `createGroup` then looks for the group in
 * the list.
 */
async function sendGroup(group: NewGroup): Promise<CreatedGroup | ErrorValue> {
  const response = await networkClient.post<{ details?: Partial<CreatedGroup> } | null>(
    'sharingPost/create',
    groupForm(group),
  );
  if (isError(response)) return response;
  const { id, title = group.title ?? '', description = group.description ?? null } = response?.details ?? {};
  return id ? { id, title, description } : AppError.create();
}

/**
 * Creates a group. If the response gets lost, looks for a group with the same title that the user didn't have
 * before the request. Compares ids instead of creation times, as the device's clock may be wrong. If the
 * previous groups can't be loaded in time, creates the group anyway.
 */
export async function createGroup(group: NewGroup): Promise<CreatedGroup | ErrorValue> {
  const isSameUser = latestOnly().start();
  const previousGroups = await withTimeout(fetchOwnGroups(), LIST_TIMEOUT_MS);
  let foundGroup: CreatedGroup | undefined;
  const response = await confirmChange(sendGroup(group), async () => {
    if (!previousGroups || isError(previousGroups)) return undefined;
    const currentGroups = await fetchOwnGroupsWithRetry();
    if (isError(currentGroups)) return undefined;
    const previousIds = previousGroups.map(({ id }) => id);
    foundGroup = currentGroups.find(
      ({ id, title }) => !previousIds.includes(id) && title === group.title?.trim(),
    );
    return foundGroup !== undefined;
  });
  // The next user must not see the result.
  if (!isSameUser()) return AppError.create({ code: 'OVERTAKEN' });
  if (isError(response)) return response;
  invalidateGroupLists();
  // A user can only create one group per service, and use the promotion for new owners once.
  invalidate('/carousel/getServicesByCategories', '/promo/get_user_promo');
  return response ?? (foundGroup as CreatedGroup);
}
