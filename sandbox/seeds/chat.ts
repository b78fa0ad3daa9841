import { chatTexts, livelyChat } from './chatTexts.ts';
import type { GroupRecords } from './groups.ts';
import { MARCO, OLIVIA } from './personIds.ts';
import { storyIds } from './storyIds.ts';
import { DAY, MINUTE } from './time.ts';

export interface ChatMessage {
  id: number;
  groupId: number;
  /** Null for the service's own messages. */
  senderId: number | null;
  content: string;
  sentDate: string;
  /** Absent for what people write. */
  messageOrigin?: 'BOT' | 'SUPPORT';
}

/**
 * How the chat service behaves: it can refuse each request, do nothing, do everything and lose its answers, or let nobody
 * connect.
 */
export type ChatMode = 'normal' | 'refusing' | 'silent' | 'mute' | 'unreachable';

function talk(groupId: number, people: number[]): Omit<ChatMessage, 'id'>[] {
  return livelyChat.map(([days, minutes, speaker, content]) => ({
    groupId,
    senderId: typeof speaker === 'number' ? (people[speaker] ?? null) : null,
    content,
    sentDate: new Date(Date.now() - days * DAY - minutes * MINUTE).toISOString(),
    ...(typeof speaker === 'string' && { messageOrigin: speaker }),
  }));
}

/** Members say hello on the day on which they come, and the owner answers. */
function greetings({
  groups,
  memberships,
}: Pick<GroupRecords, 'groups' | 'memberships'>): Omit<ChatMessage, 'id'>[] {
  return memberships.flatMap(({ id, groupId, accountId, joinedAt }) => {
    const group = groups.find((one) => one.id === groupId);
    const exchange = (chatTexts[group?.marketCountry ?? 'IT'] ?? chatTexts.GB)?.[id % 4];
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
  const messages: ChatMessage[] = [...talk(storyIds.joined, [OLIVIA, MARCO, 210_013]), ...greetings(records)]
    .sort((a, b) => a.sentDate.localeCompare(b.sentDate))
    .map((message, index) => ({ id: 800_001 + index, ...message }));
  const pinned = messages.find(
    ({ groupId, content }) => groupId === storyIds.joined && content.includes('https://'),
  );
  return {
    /** Oldest first. */
    chatMessages: messages,
    /** The pinned message of each group that has one. */
    chatPins: { [storyIds.joined]: pinned?.id ?? 0 } as Record<number, number>,
    /** By group, the last message that each person has seen. */
    chatSeen: {} as Record<number, Record<number, number>>,
    chatMode: 'normal' as ChatMode,
  };
}
