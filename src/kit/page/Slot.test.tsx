import { act, fireEvent, render, screen } from '@testing-library/react';
import { observable, runInAction } from 'mobx';
import { beforeEach, expect, it, vi } from 'vitest';
import { firstScreen } from '@/lib/firstScreen';
import { sleep } from '@/lib/sleep';
import { Slot } from './Slot';
import { type SlotContent, SlotContents } from './slots';

const promotion = observable({ isOn: true });
/** Top of the button below the slot, in the window. */
let edge = 0;

beforeEach(() => {
  vi.spyOn(firstScreen, 'isLoaded', 'get').mockReturnValue(true);
  edge = 100;
  runInAction(() => Object.assign(promotion, { isOn: true }));
  vi.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as never);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(
    () => ({ top: edge, bottom: edge }) as DOMRect,
  );
});

const banner: SlotContent = { name: 'group', show: () => promotion.isOn && <p>Half the price</p> };

const renderSlot = (overrides: Partial<SlotContent> = {}) =>
  render(
    <SlotContents
      value={[
        { ...banner, ...overrides },
        { name: 'home', show: () => <p>elsewhere</p> },
      ]}
    >
      <main>
        <Slot name="group" />
        <button type="button">Pay</button>
      </main>
    </SlotContents>,
  );
const isShown = () => screen.getByText('Half the price').parentElement?.hidden === false;

it('shows only the content that belongs to the slot', () => {
  renderSlot();
  expect(isShown()).toBe(true);
  expect(screen.queryByText('elsewhere')).toBeNull();
});

it('renders nothing when no feature fills it', () => {
  const { container } = renderSlot({ name: 'wallet' });
  expect(container.querySelector('main')?.childElementCount).toBe(1);
});

it('doesn’t move visible elements once the user may be about to click them', async () => {
  runInAction(() => Object.assign(promotion, { isOn: false }));
  renderSlot();
  await sleep(350);
  await act(async () => runInAction(() => Object.assign(promotion, { isOn: true })));
  expect(isShown()).toBe(false);
  edge = -20;
  fireEvent.scroll(window);
  expect(isShown()).toBe(true);
});

it('shows late content immediately when its height was reserved', async () => {
  runInAction(() => Object.assign(promotion, { isOn: false }));
  const { container } = renderSlot({ height: () => 80 });
  expect(container.querySelector<HTMLElement>('[data-slot]')?.style.minHeight).toBe('80px');
  await sleep(350);
  await act(async () => runInAction(() => Object.assign(promotion, { isOn: true })));
  expect(isShown()).toBe(true);
});

it('releases the reserved height while the page is hidden', () => {
  runInAction(() => Object.assign(promotion, { isOn: false }));
  const { container } = renderSlot({ height: () => 80 });
  const hiddenSpy = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  fireEvent(document, new Event('visibilitychange'));
  hiddenSpy.mockRestore();
  expect(container.querySelector<HTMLElement>('[data-slot]')?.style.minHeight).toBe('');
});

it('releases the reserved height once the slot is out of view', async () => {
  runInAction(() => Object.assign(promotion, { isOn: false }));
  const { container } = renderSlot({ height: () => 80 });
  const minHeight = () => container.querySelector<HTMLElement>('[data-slot]')?.style.minHeight;
  fireEvent.scroll(window);
  expect(minHeight()).toBe('80px');
  edge = -20;
  fireEvent.scroll(window);
  expect(minHeight()).toBe('');
});
