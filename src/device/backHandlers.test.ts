import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { sleep } from '@/lib/sleep';
import {
  addBackHandler,
  hasBackHandler,
  navigateFromPage,
  startPageTransition,
  traverseHistory,
} from './backHandlers';

const address = () => window.location.pathname + (window.history.state?.backSteps ? ' open' : '');

/** Stands for the routers, which follow every step that they hear of. */
const follow = vi.fn();
let started = 0;

beforeEach(() => {
  started += 1;
  window.history.pushState({ key: `before ${started}` }, '', '/before');
  window.history.pushState({ key: `page ${started}` }, '', '/page');
  follow.mockClear();
  window.addEventListener('popstate', follow);
});
afterEach(async () => {
  window.removeEventListener('popstate', follow);
  await sleep(120);
});

async function goBack() {
  window.history.back();
  await sleep(20);
}

it('closes what is open, the topmost first, and then leaves the page', async () => {
  const log: string[] = [];
  for (const name of ['dialog', 'list']) {
    const remove = addBackHandler(() => {
      log.push(name);
      remove();
    });
  }
  await goBack();
  expect([log, hasBackHandler()]).toEqual([['list'], true]);
  await goBack();
  expect([log, hasBackHandler(), address()]).toEqual([['list', 'dialog'], false, '/page']);
  expect(follow).not.toHaveBeenCalled();
  await goBack();
  expect(address()).toBe('/before');
  expect(follow).toHaveBeenCalledOnce();
});

it('leaves no entry behind when something closes in another way', async () => {
  const close = vi.fn();
  addBackHandler(close)();
  await sleep(150);
  expect(address()).toBe('/page');
  await goBack();
  expect(address()).toBe('/before');
  expect(close).not.toHaveBeenCalled();
});

it('hands the entry of one dialog to the next', async () => {
  const { length } = window.history;
  addBackHandler(() => undefined)();
  const closeNext = vi.fn();
  const remove = addBackHandler(closeNext);
  await sleep(150);
  expect([window.history.length, address()]).toEqual([length + 1, '/page open']);
  await goBack();
  expect(closeNext).toHaveBeenCalledOnce();
  remove();
});

it.each([
  ['still open', false],
  ['just closed', true],
])('opens the next page above this one, not above a dialog that is %s', async (_, isClosed) => {
  const remove = addBackHandler(() => undefined);
  if (isClosed) remove();
  await navigateFromPage(() => window.history.pushState({ key: 'next' }, '', '/next'));
  if (!isClosed) remove();
  await sleep(150);
  expect(address()).toBe('/next');
  await goBack();
  expect(address()).toBe('/page');
});

it('leads back to the page before also while the next one is on its way, with a dialog still on screen', async () => {
  const remove = addBackHandler(() => undefined);
  await navigateFromPage(() => window.history.pushState({ key: 'next' }, '', '/next'));
  const arrive = startPageTransition();
  await sleep(150);
  expect(address()).toBe('/next');
  await goBack();
  expect(address()).toBe('/page');
  expect(follow).toHaveBeenCalledOnce();
  arrive();
  remove();
});

it('opens a page that is asked for on the way back at the end of that way', async () => {
  void navigateFromPage(() => traverseHistory(() => window.history.back()));
  await navigateFromPage(() => window.history.pushState({ key: 'next' }, '', '/next'));
  await sleep(20);
  expect(address()).toBe('/next');
  await goBack();
  expect(address()).toBe('/before');
});

it('calls off no way to another document, and tidies up when somebody comes back', async () => {
  const remove = addBackHandler(() => undefined);
  window.dispatchEvent(new Event('beforeunload'));
  remove();
  await sleep(150);
  expect(address()).toBe('/page open');
  window.dispatchEvent(new Event('pageshow'));
  await sleep(150);
  expect(address()).toBe('/page');
});
