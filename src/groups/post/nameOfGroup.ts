import { LanguageStore } from '@/i18n/LanguageStore';

/** Returns a generic name if the service returns no title. */
export const nameOfGroup = ({ title }: { title: string }): string =>
  title || LanguageStore.get('PostSummary.group');
