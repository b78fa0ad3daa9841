import type { ColorName } from '@/kit/theme';
import type { OwnGroup, OwnTab } from './OwnGroup';
import type { MineKey } from './useMineTexts';

/** A line of a group's card: what it is about, and a text or a date. */
export interface Fact {
  name: MineKey;
  text?: MineKey;
  /** Null when the record has none. */
  date?: string | null;
  tone?: ColorName;
}

const isCustom = ({ details }: OwnGroup): boolean => details.serviceTag === 'custom';
const isNew = ({ details }: OwnGroup): boolean => /^pending/.test(details.status);
const isOpen = (group: OwnGroup): boolean => group.details.status === 'active' || isNew(group);

const status = (text: MineKey, tone: ColorName = 'violet'): Fact => ({
  name: 'GroupCard.status',
  text,
  tone,
});

const renewal = ({ me }: OwnGroup): Fact => ({
  name: 'GroupCard.renewal',
  text: me.status === 'pending_payment' ? 'GroupCard.manual' : 'GroupCard.automatic',
});

const visibility = ({ details }: OwnGroup): Fact => ({
  name: 'GroupCard.visibility',
  text: details.isPublic ? 'GroupCard.public' : 'GroupCard.private',
});

function factsOfJoined(group: OwnGroup): Fact[] {
  const { nextRenewal = null, youWillLeave = null, status: standing } = group.me;
  const leaving: Fact = { name: 'GroupCard.leaving', date: youWillLeave };
  const next: Fact = { name: 'GroupCard.nextRenewal', date: nextRenewal };
  if (!isOpen(group)) return [status('GroupCard.status_closing', 'yellow'), leaving];
  if (standing === 'joiner') return [renewal(group), status('GroupCard.status_participating'), next];
  if (standing === 'pending_payment')
    return [renewal(group), status('PostCard.Label.pendingPayment', 'yellow'), next];
  return [status('GroupCard.status_leaving', 'yellow'), leaving];
}

function factsOfCreated(group: OwnGroup): Fact[] {
  const { status: state, closedAt = null } = group.details;
  if (isNew(group) && isCustom(group))
    return [status('GroupCard.status_verify', 'yellow'), visibility(group)];
  if (isOpen(group)) return [status('GroupCard.status_active'), visibility(group)];
  if (state === 'suspended')
    return [status('GroupCard.status_closing', 'yellow'), { name: 'GroupCard.willClose', date: closedAt }];
  return [status('GroupCard.status_closed', 'red'), { name: 'GroupCard.closed', date: closedAt }];
}

/** "inside" and "confirm" are how a group's page calls the accepted ones. */
const ACCEPTED = ['accepted', 'inside', 'confirm'];

function factsOfPending(group: OwnGroup): Fact[] {
  const isAccepted = group.userStatus === 'accepted' || ACCEPTED.includes(group.me.status ?? '');
  return [
    renewal(group),
    status(isAccepted ? 'PostCard.Label.accepted' : 'GroupCard.status_pending'),
    { name: 'GroupCard.nextRenewal', date: null },
  ];
}

/** What an experience, which is paid once, has nothing to say about. */
export const isOfRenewal = ({ name }: Fact): boolean =>
  name === 'GroupCard.renewal' || name === 'GroupCard.nextRenewal';

/** What matters about one of the user's own groups. */
export const groupFacts: Record<OwnTab, (group: OwnGroup) => Fact[]> = {
  pending: factsOfPending,
  joined: factsOfJoined,
  created: factsOfCreated,
};

const PAYING: Record<OwnTab, readonly string[] | undefined> = {
  pending: undefined,
  joined: ['joiner', 'inside', 'pending'],
  created: ['owner', 'pending'],
};

/** Whether money will move for the group: not once it closes, nor before somebody has looked at a custom one. */
export function hasAmount(tab: OwnTab, group: OwnGroup): boolean {
  const standings = PAYING[tab];
  if (!standings) return true;
  const { status: state } = group.details;
  const isRunning = state === 'active' || (state === 'pending_verification' && !isCustom(group));
  return isRunning && standings.includes(group.me.status ?? '');
}
