import { camelCase } from '@/lib/keyCase';
import type { NotificationItem } from '@/stores/notifications/NotificationItem';

export interface MessagePart {
  text: string;
  /** Whether the text replaces a placeholder, such as a name. */
  isValue: boolean;
}

const PLACEHOLDER = /\$\{(.+?)\}/;
const RELATION = /\$\{relation\}$/;

/** Fields that aren't available as placeholders. */
const excludedFields = ['image', 'text', 'style', 'userId'];

function valueFor(data: NotificationItem['data'], name: string): string | undefined {
  const key = [camelCase(name), name].find(
    (candidate) => Object.hasOwn(data, candidate) && !excludedFields.includes(candidate),
  );
  const value = key && data[key];
  return typeof value === 'number' || (typeof value === 'string' && value) ? String(value) : undefined;
}

const fill = (template: string, data: NotificationItem['data']): MessagePart[] =>
  template
    .split(PLACEHOLDER)
    .map((piece, index) => {
      const value = index % 2 === 0 ? undefined : valueFor(data, piece);
      return { text: value ?? piece, isValue: value !== undefined };
    })
    .filter(({ text }) => text !== '');

/**
 * Fills in the text of a notification. Placeholders without a value show their names.
 *
 * A last sentence such as "Relation: ${relation}" is returned separately. If the relation is unknown, the
 * sentence is only kept if it has other placeholders or is the whole text.
 */
export function fillMessage(data: NotificationItem['data']): {
  message: MessagePart[];
  relation: MessagePart[];
} {
  const { text = '' } = data;
  if (!RELATION.test(text)) return { message: fill(text, data), relation: [] };
  const sentenceStart = text.lastIndexOf('.');
  const message = fill(text.slice(0, Math.max(sentenceStart, 0)), data);
  const lastSentence = text.slice(sentenceStart + 1).trim();
  const isNeeded = message.length === 0 || PLACEHOLDER.test(lastSentence.replace(RELATION, ''));
  return { message, relation: isNeeded || valueFor(data, 'relation') ? fill(lastSentence, data) : [] };
}
