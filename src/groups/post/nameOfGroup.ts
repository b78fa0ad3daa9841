import { LanguageStore } from '@/i18n/LanguageStore';

/** What a group is called on screen, also where the service leaves its name out. */
export const nameOfGroup = ({ title }: { title: string }): string =>
  title || LanguageStore.get('PostSummary.group');
