import { expect, it } from 'vitest';
import { UserStore } from '@/stores/UserStore';
import { runningCampaign } from './runningCampaign';

const PAGE = 'https://partner.test/en';

it.each([
  ['has only an English page', { active: true, amount: '1 M', links: { en: PAGE } }, PAGE],
  ['is over', { active: false, amount: '1 M', links: { en: PAGE } }, undefined],
  ['has an empty list of links', { active: true, amount: '1 M', links: {} }, undefined],
  ['has no links', { active: true, amount: '1 M' }, undefined],
  ['leads to a script', { active: true, amount: '1 M', links: { en: 'javascript:alert(1)' } }, undefined],
  ['is invalid JSON', '{', undefined],
])('returns only active and valid campaigns: a campaign that %s', (_case, setting, link) => {
  const text = typeof setting === 'string' ? setting : JSON.stringify(setting);
  UserStore.set('configurations', { 'frontEnd.crowdfunding.banners': text });
  expect(runningCampaign()?.link).toBe(link);
});

it.each([undefined, null, ''])('falls back to 1000 investors for "%s"', (customers) => {
  const setting = { active: true, amount: '1 M', customers, links: { en: PAGE } };
  UserStore.set('configurations', { 'frontEnd.crowdfunding.banners': JSON.stringify(setting) });
  expect(runningCampaign()?.customers).toBe('1000');
});
