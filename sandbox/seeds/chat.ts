import { greetingTexts, livelyChat } from './chatTexts.ts';
import type { GroupRecords } from './groups.ts';
import { MARCO, OLIVIA } from './personIds.ts';
import { storyIds } from './storyIds.ts';
import { DAY, MINUTE } from './time.ts';

export interface ChatMessage {
  id: number;
  groupId: number;
  /** Null for messages from Mivelo. */
  senderId: number | null;
  content: string;
  sentDate: string;
  /** Omitted for messages from users. */
  messageOrigin?: 'BOT' | 'SUPPORT';
}

/**
 * Failures to simulate. The chat refuses all requests ("refusing"), ignores them ("silent"), handles them
 * without a response ("mute") or accepts no connections ("unreachable").
 */
export type ChatMode = 'normal' | 'refusing' | 'silent' | 'mute' | 'unreachable';

function livelyMessages(groupId: number, speakerIds: number[]): Omit<ChatMessage, 'id'>[] {
  return livelyChat.map(([days, minutes, speaker, content]) => ({
    groupId,
    senderId: typeof speaker === 'number' ? (speakerIds[speaker] ?? null) : null,
    content,
    sentDate: new Date(Date.now() - days * DAY - minutes * MINUTE).toISOString(),
    ...(typeof speaker === 'string' && { messageOrigin: speaker }),
  }));
}

/** New members greet the owner on the day they join, and the owner replies. */
function greetings({
  groups,
  memberships,
}: Pick<GroupRecords, 'groups' | 'memberships'>): Omit<ChatMessage, 'id'>[] {
  return memberships.flatMap(({ id, groupId, accountId, joinedAt }) => {
    const group = groups.find((one) => one.id === groupId);
    const exchange = (greetingTexts[group?.marketCountry ?? 'IT'] ?? greetingTexts.GB)?.[id % 4];
    if (!group || !joinedAt || !exchange || groupId === storyIds.joined) return [];
    const [hello, answer] = exchange;
    const at = Date.parse(joinedAt);
    return [
      { groupId, senderId: accountId, content: hello, sentDate: new Date(at + 4 * MINUTE).toISOString() },
      {
        groupId,
        senderId: group.ownerId,
        content: answer,
        sentDate: new Date(at + 31 * MINUTE).toISOString(),
      },
    ];
  });
}

export function chatSeeds(records: Pick<GroupRecords, 'groups' | 'memberships'>) {
  const messages: ChatMessage[] = [
    ...livelyMessages(storyIds.joined, [OLIVIA, MARCO, 210_013]),
    ...greetings(records),
  ]
    .sort((a, b) => a.sentDate.localeCompare(b.sentDate))
    .map((message, index) => ({ id: 800_001 + index, ...message }));
  const pinned = messages.find(
    ({ groupId, content }) => groupId === storyIds.joined && content.includes('https://'),
  );
  return {
    /** Oldest first. */
    chatMessages: messages,
    /** Id of the pinned message, by group. */
    chatPins: { [storyIds.joined]: pinned?.id ?? 0 } as Record<number, number>,
    /** Id of the last message that each user has seen, by group and account. */
    chatSeen: {} as Record<number, Record<number, number>>,
    chatMode: 'normal' as ChatMode,
  };
}
