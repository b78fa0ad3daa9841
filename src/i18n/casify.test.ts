import { expect, it } from 'vitest';
import { casify } from './casify';

it.each([
  ['start', "Il tuo gruppo: l'ora è giusta", 'Il Tuo Gruppo Lora E Giusta'],
  ['start', 'fooBar XMLFile', 'Foo Bar XML File'],
  ['start', 'José 😀 김민준', 'Jose 😀 김민준'],
  ['start', 'Pay $$ or && now', 'Pay Or Now'],
  ['camel', 'Surf Shark-mode', 'surfSharkMode'],
  ['snake', 'Surf Shark mode', 'surf_shark_mode'],
  ['kebab', 'surfSharkMode', 'surf-shark-mode'],
  ['upper', 'è l’ora', 'È L’ORA'],
  ['lower', 'ÀB', 'àb'],
  ['', 'As it Is', 'As it Is'],
  ['other', 'As it Is', 'As it Is'],
  ['upper', 12, ''],
  ['upper', undefined, ''],
])('converts to "%s": %j', (casing, text, expected) => {
  expect(casify(text, casing as never)).toBe(expected);
});
