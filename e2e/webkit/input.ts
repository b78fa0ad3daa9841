import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { ElementReference } from './CommandQueue';
import { type Driver, ELEMENT } from './Driver';

/** WebDriver's codes for special keys. */
const KEYS: Record<string, string> = {
  Enter: '\uE007',
  Escape: '\uE00C',
  Tab: '\uE004',
  Backspace: '\uE003',
  Shift: '\uE008',
  Control: '\uE009',
  ArrowUp: '\uE013',
  ArrowDown: '\uE015',
};

const CLEAR_KEYS = `${KEYS.Control}a\uE000${KEYS.Backspace}`;

export interface Point {
  x: number;
  y: number;
}

export interface FilePayload {
  name: string;
  buffer: Buffer;
}

const performActions = (driver: Driver, device: object) =>
  driver.send<null>('POST', '/actions', { actions: [device] });

export function movePointer(driver: Driver, { x, y }: Point, presses = 0): Promise<null> {
  const press = [
    { type: 'pointerDown', button: 0 },
    { type: 'pointerUp', button: 0 },
  ];
  const move = { type: 'pointerMove', x: Math.round(x), y: Math.round(y), duration: 0 };
  const actions = [move, ...Array.from({ length: presses }, () => press).flat()];
  return performActions(driver, {
    type: 'pointer',
    id: 'mouse',
    parameters: { pointerType: 'mouse' },
    actions,
  });
}

/** Presses a key or a combination, such as "Control+a". */
export function pressKeys(driver: Driver, keys: string): Promise<null> {
  const values = keys.length === 1 ? [keys] : keys.split('+').map((key) => KEYS[key] ?? key);
  const down = values.map((value) => ({ type: 'keyDown', value }));
  const up = values.toReversed().map((value) => ({ type: 'keyUp', value }));
  return performActions(driver, { type: 'key', id: 'keyboard', actions: [...down, ...up] });
}

export const pressElement = (driver: Driver, element: ElementReference): Promise<null> =>
  driver.send('POST', `/element/${element[ELEMENT]}/click`);

/** Replaces the text of a field, or sets the file of a file input. */
export async function typeInto(driver: Driver, element: ElementReference, text: string, isEmpty = true) {
  const sendText = (value: string) =>
    driver.send<null>('POST', `/element/${element[ELEMENT]}/value`, { text: value });
  if (!isEmpty) await sendText(CLEAR_KEYS);
  if (text) await sendText(text);
}

/** Returns the path of a file. Writes a `FilePayload` to the temporary folder first. */
export function pathOf(file: string | FilePayload): string {
  if (typeof file === 'string') return resolve(file);
  const path = join(tmpdir(), file.name);
  writeFileSync(path, file.buffer);
  return path;
}
