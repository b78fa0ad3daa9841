import { render, screen } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { type ExperienceHit, ExperienceRow } from './ExperienceRow';

beforeEach(() => LanguageStore.init('en'));

const hit = (sharingPostId: number, overrides: Partial<ExperienceHit> = {}): ExperienceHit => ({
  sharingPostId,
  postTitle: `lesson ${sharingPostId}`,
  monthlyPrice: { value: 24, currency: 'EUR' },
  freeAvailability: 2,
  ...overrides,
});

it('shows new experiences first, the price per lesson if known, and full ones as disabled', () => {
  render(
    <ExperienceRow
      hits={[
        hit(205331, { lessonsNumber: 4 }),
        hit(7, { postTitle: 'a'.repeat(121), lessonsNumber: 0 }),
        hit(205338, { freeAvailability: 0 }),
        hit(3, { postTitle: 'b'.repeat(120) }),
        { sharingPostId: 5 },
      ]}
    />,
  );
  const cards = screen.getAllByRole('button');
  expect(cards.map(({ textContent }) => textContent?.replaceAll('\u00a0', ' '))).toEqual([
    `${'a'.repeat(120)}...A soli € 24.00 a sessione invece di € 30.00`,
    `${'b'.repeat(120)}A soli € 24.00 a sessione invece di € 30.00`,
    'Sharing group',
    'lesson 205338A soli € 24.00 a sessioneSOLD OUT!',
    'lesson 205331A soli € 6.00 a sessione invece di € 7.50',
  ]);
  expect(cards.map((card) => (card as HTMLButtonElement).disabled)).toEqual([
    false,
    false,
    false,
    true,
    false,
  ]);
});
