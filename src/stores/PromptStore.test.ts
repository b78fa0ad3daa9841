import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { addBackStep } from '@/device/backSteps';
import { ModalStore } from './ModalStore';
import { NavigationStore } from './NavigationStore';
import { PromptStore } from './PromptStore';

const opened: string[] = [];
const wait = (name: string, isDue = () => true) =>
  PromptStore.wait(name, {
    isDue,
    open: () => {
      opened.push(name);
      ModalStore.pending('version');
    },
  });
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  opened.length = 0;
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  for (const store of [PromptStore, ModalStore, NavigationStore]) store.reset();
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
  ModalStore.idle('version');
  await pass(3000);
  ModalStore.idle('version');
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
  NavigationStore.set('route', '/post/1/payment');
  await pass(3000);
  expect(opened).toEqual([]);
  PromptStore.reset();
  NavigationStore.set('route', '/home');
  await pass(3000);
  expect(opened).toEqual([]);
});
