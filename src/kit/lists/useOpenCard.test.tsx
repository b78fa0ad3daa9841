import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { CardLoadingOverlay } from './CardLoadingOverlay';
import { useOpenCard } from './useOpenCard';

const openedCards: string[] = [];
const resolvers = new Map<string, () => void>();

function Card({ name }: { name: string }) {
  const { isOpening, press } = useOpenCard(async (isPresent) => {
    await new Promise<void>((resolve) => resolvers.set(name, resolve));
    if (isPresent()) openedCards.push(name);
  });
  return (
    <button type="button" onClick={press} aria-busy={isOpening}>
      {name}
      {isOpening && <CardLoadingOverlay />}
    </button>
  );
}

it('shows only the last clicked card as loading, and opens only that one', async () => {
  render(['first', 'second', 'third'].map((name) => <Card key={name} name={name} />));
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  const busy = () => screen.queryAllByRole('button', { busy: true }).map(({ textContent }) => textContent);
  const respond = (name: string) => act(async () => resolvers.get(name)?.());
  press('first');
  expect(busy()).toEqual(['first']);
  press('second');
  expect(busy()).toEqual(['second']);
  await respond('first');
  expect([openedCards, busy()]).toEqual([[], ['second']]);
  await respond('second');
  expect([openedCards, busy()]).toEqual([['second'], []]);

  press('third');
  window.history.pushState(null, '', '/elsewhere');
  await respond('third');
  expect([openedCards, busy()]).toEqual([['second'], []]);
});
