import { isError } from '../AppError';
import { networkClient } from '../clients';
import { settle } from '../settle';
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

export interface OpenedGroup {
  id: number;
  title: string;
  description: string | null;
}

interface OwnGroup {
  details: OpenedGroup & { serviceId: number };
}

/** The title and text of a group travel as a part of their own. */
export const wrapperOf = (title: string | undefined, description: string | null | undefined) =>
  new Blob([JSON.stringify({ title, description })], { type: 'application/json' });

function formOf({ title, description, ...fields }: NewGroup): FormData {
  const form = new FormData();
  form.append('wrapper', wrapperOf(title, description));
  for (const [name, value] of Object.entries(fields)) {
    if (value instanceof File) form.append(name, value);
    else if (value !== undefined) form.append(name, String(value));
  }
  return form;
}

const ownGroups = () => networkClient.get<Record<string, OwnGroup>>('mines');

/**
 * Opens a group, once. A group whose answer got lost is found among the user's own, so what one has is asked first: the
 * clock of a phone wouldn't tell which is the new one. Gives the group, or why there is none; an unanswered failure means
 * that nobody knows.
 */
export async function openGroup(group: NewGroup) {
  const former = await ownGroups();
  if (isError(former)) return former;
  const known = new Set(Object.values(former ?? {}).map(({ details }) => details.id));
  let found: OpenedGroup | undefined;
  const opening = networkClient.post<{ details: OpenedGroup }>('sharingPost/create', formOf(group));
  const answer = await settle(opening, async () => {
    const now = await ownGroups();
    const isIt = ({ details }: OwnGroup) =>
      !known.has(details.id) &&
      details.serviceId === group.serviceId &&
      details.title === group.title?.trim();
    found = isError(now) ? undefined : Object.values(now ?? {}).find(isIt)?.details;
    return found !== undefined;
  });
  if (isError(answer)) return answer;
  return (answer?.details ?? found) as OpenedGroup;
}
