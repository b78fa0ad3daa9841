import { camelCase } from '@/lib/keyCase';
import type { NotificationItem } from '@/stores/notifications/NotificationItem';

export interface MessagePart {
  text: string;
  /** Stands for a placeholder, such as the name of a person or a group. */
  isValue: boolean;
}

const PLACEHOLDER = /\$\{(.+?)\}/;
const RELATION = /\$\{relation\}$/;

/** What the card uses otherwise. */
const noValues = ['image', 'text', 'style', 'userId'];

function textFor(data: NotificationItem['data'], name: string): string | undefined {
  const key = [camelCase(name), name].find((one) => Object.hasOwn(data, one) && !noValues.includes(one));
  const value = key && data[key];
  return typeof value === 'number' || (typeof value === 'string' && value) ? String(value) : undefined;
}

const fill = (template: string, data: NotificationItem['data']): MessagePart[] =>
  template
    .split(PLACEHOLDER)
    .map((piece, index) => {
      const value = index % 2 === 0 ? undefined : textFor(data, piece);
      return { text: value ?? piece, isValue: value !== undefined };
    })
    .filter(({ text }) => text !== '');

/**
 * The words of a notification. A placeholder without a value shows its name. A last sentence that tells how two people
 * are related makes a line of its own. It is left out where they aren't, unless it tells more than that.
 */
export function fillMessage(data: NotificationItem['data']): {
  message: MessagePart[];
  relation: MessagePart[];
} {
  const { text = '' } = data;
  if (!RELATION.test(text)) return { message: fill(text, data), relation: [] };
  const end = text.lastIndexOf('.');
  const message = fill(text.slice(0, Math.max(end, 0)), data);
  const last = text.slice(end + 1).trim();
  const isNeeded = message.length === 0 || PLACEHOLDER.test(last.replace(RELATION, ''));
  return { message, relation: isNeeded || textFor(data, 'relation') ? fill(last, data) : [] };
}
