import { AppError, type ErrorValue, isError } from '../AppError';
import { networkClient } from '../clients';
import { settle } from '../settle';
import { makeStale } from '../sharedData';
import { userStorage } from '../userStorage';
import { groupListsChanged } from './groupLists';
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

type OwnGroup = CreatedGroup & { serviceId: number };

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

async function ownGroups(): Promise<OwnGroup[] | ErrorValue> {
  const groups = await networkClient.get<Record<string, { details?: OwnGroup }> | null>('mines');
  return isError(groups) ? groups : Object.values(groups ?? {}).flatMap(({ details }) => details ?? []);
}

/** What somebody asks for, and the own groups that were there before: only another one can be it. */
interface Attempt {
  serviceId: number;
  title: string | undefined;
  known: number[];
}

const KEPT = 'group-being-opened';

/** An earlier try for the same group of which nobody knows how it ended. */
function unansweredAttempt({ serviceId, title }: Omit<Attempt, 'known'>): Attempt | undefined {
  const kept: Partial<Attempt> = JSON.parse(userStorage.get(KEPT) || '{}');
  return kept.serviceId === serviceId && kept.title === title ? (kept as Attempt) : undefined;
}

/**
 * Browsers send a request again by themselves when a kept connection breaks. Of what isn't listed the service then creates a
 * second group, which nobody has asked for: only what has come up since the press is closed.
 */
async function closeRepetitions(id: number, { serviceId, title }: Attempt, former: readonly OwnGroup[]) {
  const now = await ownGroups();
  if (isError(now)) return;
  const before = new Set(former.map((group) => group.id));
  const repeated = now.filter(
    (group) =>
      group.id !== id && !before.has(group.id) && group.serviceId === serviceId && group.title === title,
  );
  if (repeated.length === 0) return;
  await Promise.all(repeated.map((group) => networkClient.post('sharingPost/suspendPost', group.id)));
  groupListsChanged();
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
 * Creates a group, once. A group whose answer got lost is found among the user's own, so what one has is asked first: the
 * clock of a phone wouldn't tell which is the new one. Gives the group, or why there is none. An unanswered failure means
 * that nobody knows; whoever then asks for the same again, be it after a reload, gets the group if there is one. `isWanted`
 * tells whether whoever has pressed is still there; an overtaken failure means that nothing was begun any more.
 */
export async function createGroup(group: NewGroup, isWanted = () => true) {
  const former = await ownGroups();
  if (!isWanted()) return AppError.create({ code: 'OVERTAKEN' });
  if (isError(former)) return former;
  const asked = { serviceId: group.serviceId, title: group.title?.trim() };
  const attempt = unansweredAttempt(asked) ?? {
    ...asked,
    known: former.map(({ id }) => id),
  };
  const findIn = (groups: readonly OwnGroup[]): CreatedGroup | undefined =>
    groups.find(
      ({ id, serviceId, title }) =>
        !attempt.known.includes(id) && serviceId === attempt.serviceId && title === attempt.title,
    );

  let found = findIn(former);
  if (!found) {
    userStorage.set(KEPT, JSON.stringify(attempt));
    const answer = await settle(openGroup(group), async () => {
      const now = await ownGroups();
      if (isError(now)) return undefined;
      found = findIn(now);
      return found !== undefined;
    });
    if (isError(answer)) return answer;
    found = answer ?? found;
    if (found) void closeRepetitions(found.id, attempt, former);
  }
  userStorage.set(KEPT, '');
  groupListsChanged();
  // Nobody creates a second group of the same service, or uses a promotion for new owners twice.
  makeStale('/carousel/getServicesByCategories', '/promo/get_user_promo');
  return found as CreatedGroup;
}
