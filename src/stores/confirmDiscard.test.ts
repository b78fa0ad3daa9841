import { expect, it } from 'vitest';
import { addBackHandler } from '@/device/backHandlers';
import { confirmDiscard, followIncomingLink } from './confirmDiscard';
import { ModalStore } from './ModalStore';

it.each([
  ['follows the link after the confirmation', () => ModalStore.standard.onPress(), ['left', 'led away']],
  ['stays when the dialog is closed', () => ModalStore.idle('standard'), []],
])('asks before an incoming link discards unsaved input, and %s', (_case, answer, expected) => {
  const log: string[] = [];
  const removeHandler = addBackHandler(() => {
    confirmDiscard(() => log.push('left'));
    return false;
  });
  followIncomingLink(() => log.push('led away'));
  expect([log, ModalStore.isPending('standard')]).toEqual([[], true]);
  answer();
  expect(log).toEqual(expected);
  removeHandler();
  followIncomingLink(() => log.push('free'));
  expect(log.at(-1)).toBe('free');
});
