import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { dropAllAnswers } from '@/lib/latestOnly';
import { addBackStep } from './backSteps';
import { holdTurns, waitForTurn } from './turns';

const opened: string[] = [];
let isModalOpen = false;
holdTurns(() => isModalOpen);
const wait = (name: string, isDue = () => true) =>
  waitForTurn(name, {
    isDue,
    open: () => {
      opened.push(name);
      isModalOpen = true;
    },
  });
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  opened.length = 0;
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  dropAllAnswers();
  isModalOpen = false;
});

it('lets one open after the other, each once the screen is free', async () => {
  const close = addBackStep(() => undefined);
  wait('first');
  wait('not now', () => false);
  wait('second');
  const leave = wait('gone');
  await pass(3000);
  expect(opened).toEqual([]);
  close();
  await pass(3000);
  expect(opened).toEqual(['first']);
  leave();
  isModalOpen = false;
  await pass(3000);
  isModalOpen = false;
  await pass(3000);
  expect(opened).toEqual(['first', 'second']);
});

it('asks nobody who types or pays, nor the next user', async () => {
  const field = document.body.appendChild(document.createElement('input'));
  field.value = 'Dear';
  field.dispatchEvent(new Event('input', { bubbles: true }));
  wait('first');
  await pass(3000);
  field.remove();
  window.history.replaceState(null, '', '/post/1/payment');
  await pass(3000);
  expect(opened).toEqual([]);
  dropAllAnswers();
  window.history.replaceState(null, '', '/home');
  await pass(3000);
  expect(opened).toEqual([]);
});
