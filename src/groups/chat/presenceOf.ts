import { LanguageStore } from '@/i18n/LanguageStore';
import { ChatStore } from './ChatStore';

/**
 * Returns whether a member is online, with a text for it. The text is empty while the chat isn't connected.
 */
export function presenceOf(id: number | string): { isOnline?: boolean; text: string } {
  if (!ChatStore.isOpen || !ChatStore.getProfile(id)) return { text: '' };
  if (ChatStore.isUserOnline(id))
    return { isOnline: true, text: LanguageStore.get('ChatLastLoginTooltip.online') };
  const lastLogin = ChatStore.getUserLastLogin(id) ?? LanguageStore.get('Chat.lastLoginUnknown');
  const parts = LanguageStore.get('ChatLastLoginTooltip.content', [lastLogin]).map(({ value }) => value);
  return { isOnline: false, text: parts.join('') };
}
