/*
 * Checks what leadAway does while a back step asks about typed words, for both answers to the
 * question, and that it runs its callback at once when no step is left.
 */
import { expect, it } from 'vitest';
import { addBackStep } from '@/device/backSteps';
import { askToDiscard, leadAway } from './askToDiscard';
import { ModalStore } from './ModalStore';

it.each([
  ['leads on once it may be lost', () => ModalStore.standard.onPress(), ['left', 'led away']],
  ['stays when the question is closed', () => ModalStore.idle('standard'), []],
])('asks about typed words before a link leads away from them, and %s', (_what, answer, expected) => {
  const log: string[] = [];
  const take = addBackStep(() => {
    askToDiscard(() => log.push('left'));
    return false;
  });
  leadAway(() => log.push('led away'));
  expect([log, ModalStore.isPending('standard')]).toEqual([[], true]);
  answer();
  expect(log).toEqual(expected);
  // Without this removal the step would still hold back the last leadAway.
  take();
  leadAway(() => log.push('free'));
  expect(log.at(-1)).toBe('free');
});
