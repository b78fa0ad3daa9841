import { act, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { whileThere } from '@/device/whileThere';
import { dropAllAnswers } from '@/lib/latestOnly';
import { Overlay } from './Overlay';

const goTo = (path: string) => window.history.pushState({}, '', path);

it('ends with the visit of the page, also for whoever comes back to it, and with the sign-out', () => {
  goTo('/post/1/payment');
  const isWanted = whileThere();
  goTo('/post/1/payment?tab=2');
  expect(isWanted()).toBe(true);
  goTo('/post/1');
  window.dispatchEvent(new PopStateEvent('popstate'));
  goTo('/post/1/payment');
  const isWantedAgain = whileThere();
  expect([isWanted(), isWantedAgain()]).toEqual([false, true]);
  dropAllAnswers();
  expect(isWantedAgain()).toBe(false);
});

it('ends with the window of the press, whatever has opened above it or below', () => {
  const windows = (...open: string[]) => (
    <>
      {['dialog', 'question'].map((name) => (
        <Overlay key={name} open={open.includes(name)}>
          {name}
        </Overlay>
      ))}
      <Overlay open={open.includes('loader')} level="blocker" />
    </>
  );
  const { rerender } = render(windows('loader'));
  const show = (...open: string[]) => act(() => rerender(windows(...open)));
  const onPage = whileThere();
  show('dialog');
  const inDialog = whileThere();
  show('dialog', 'question');
  const inQuestion = whileThere();
  show('dialog');
  expect([onPage(), inDialog(), inQuestion()]).toEqual([true, true, false]);
  show();
  expect([onPage(), inDialog()]).toEqual([true, false]);
});
