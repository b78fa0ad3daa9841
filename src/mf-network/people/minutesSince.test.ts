import { expect, it } from 'vitest';
import { TranslationInstance } from '@/lib/translation/TranslationInstance';
import en from '../texts/en';
import { minutesSince } from './minutesSince';

const i18n = new TranslationInstance({
  language: 'en',
  fallbackLanguage: 'en',
  resources: { en: { translation: en } },
});

it.each([
  [-30, 'Online'],
  [20, 'Online'],
  [4 * 60, 'Online'],
  [2 * 3600, 'Today'],
  [10 * 86_400, 'Weeks ago'],
  [undefined, 'Not available'],
])('shows the last access %s seconds ago as "%s"', (seconds, text) => {
  const time = seconds && new Date(Date.now() - seconds * 1000).toISOString();
  const count = minutesSince(time || undefined);
  expect(i18n.t('AdminInfoPanel.admin-activity-last-access-value_interval', { count })).toBe(text);
});
