import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';
import { Modal } from './Modal';
import { RootOverlays } from './RootOverlays';

beforeEach(() => LanguageStore.init('en'));
afterEach(() => {
  ModalStore.reset();
  AppShellStore.reset();
});

const backdrop = () => document.querySelector('.Overlay--backdrop') as HTMLElement;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

describe('Modal', () => {
  it('closes by its button, a click outside and Escape, but only if it is closable', () => {
    const close = vi.fn();
    const { rerender } = render(<Modal target="contact" closable onClose={close} />);
    const closeActions = [
      () => press('Close'),
      () => fireEvent.click(backdrop()),
      () => fireEvent.keyDown(screen.getByRole('dialog'), { key: 'Escape' }),
    ];
    for (const closeModal of closeActions) {
      act(() => ModalStore.pending('contact'));
      closeModal();
      expect(ModalStore.isIdle('contact')).toBe(true);
    }
    expect(close).toHaveBeenCalledTimes(3);

    rerender(<Modal target="contact" onClose={close} />);
    act(() => ModalStore.pending('contact'));
    expect(screen.queryByRole('button')).toBeNull();
    fireEvent.click(backdrop());
    expect(ModalStore.isPending('contact')).toBe(true);
  });

  it('replaces the action of the close button only', () => {
    const custom = vi.fn();
    ModalStore.pending('contact');
    render(<Modal target="contact" closable onCloseCustom={custom} />);
    press('Close');
    expect([custom.mock.calls.length, ModalStore.isPending('contact')]).toEqual([1, true]);
    fireEvent.click(backdrop());
    expect([custom.mock.calls.length, ModalStore.isIdle('contact')]).toEqual([1, true]);
  });

  it('runs `init` each time it opens, and opens even if that fails', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    let fail = (_: Error) => {};
    const init = vi.fn(() => new Promise((_, reject) => (fail = reject)));
    render(<Modal target="contact" init={init} />);
    for (const opening of [1, 2]) {
      act(() => ModalStore.pending('contact'));
      expect(screen.queryByRole('dialog')).toBeNull();
      fail(new Error('no answer'));
      await screen.findByRole('dialog');
      expect(init).toHaveBeenCalledTimes(opening);
      act(() => void ModalStore.success('contact'));
    }
    expect(document.querySelector('.Overlay')).toBeNull();
  });

  it('traps the focus while open, and restores it afterwards', () => {
    const { container } = render(
      <>
        <button type="button">open</button>
        <Modal target="contact" closable />
      </>,
    );
    const opener = screen.getByText('open');
    opener.focus();
    act(() => ModalStore.pending('contact'));
    expect(document.activeElement).toBe(screen.getByRole('dialog'));
    expect(container.hasAttribute('inert')).toBe(true);
    press('Close');
    expect(document.activeElement).toBe(opener);
    expect(container.hasAttribute('inert')).toBe(false);
  });
});

describe('RootOverlays', () => {
  beforeEach(() => void render(<RootOverlays />));

  it('shows a dialog with or without a cancel button', async () => {
    const confirm = vi.fn(() => ModalStore.success('dialog'));
    act(() => ModalStore.setDialog('VersionModal', { onPress: confirm }));
    await screen.findByRole('dialog', { name: 'New version available' });
    press('GO BACK');
    expect([confirm.mock.calls.length, ModalStore.isIdle('dialog')]).toEqual([0, true]);

    act(() => ModalStore.setDialog('VersionModal', { onPress: confirm, closable: false }));
    expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['OK']);
    await act(async () => press('OK'));
    expect([confirm.mock.calls.length, screen.queryByRole('dialog')]).toEqual([1, null]);
  });

  it('shows a text with its values, or custom content instead', async () => {
    const done = vi.fn();
    const onPress = () => ModalStore.success('standard');
    const inject = { description: ['5 %'] };
    act(() => ModalStore.setStandard('PromoModal', { inject, callback: done, onPress }));
    expect((await screen.findByRole('dialog')).textContent).toContain('5 %');
    await act(async () => fireEvent.click(screen.getByRole('button')));
    expect(done).toHaveBeenCalledOnce();

    act(() => ModalStore.setStandard('PromoModal', { inject, children: <ol>steps</ol> }));
    const { textContent } = screen.getByRole('dialog');
    expect([textContent?.includes('steps'), textContent?.includes('5 %')]).toEqual([true, false]);
  });

  it('locks its fields while the choice is being sent', async () => {
    const onPress = () => new Promise(() => {});
    act(() => ModalStore.setStandard('PromoModal', { children: <input />, onPress }));
    const field = await screen.findByRole('textbox');
    expect(field.closest('[inert]')).toBeNull();
    fireEvent.click(screen.getByRole('button'));
    expect(field.closest('[inert]')).toBeTruthy();
  });

  it('focuses a modal again when its text changes, unless the user is typing', async () => {
    const showDescription = (description: string, children?: ReactNode) =>
      act(() => ModalStore.setStandard('PromoModal', { inject: { description: [description] }, children }));
    showDescription('5 %');
    const dialog = await screen.findByRole('dialog');
    screen.getByRole('button', { name: 'Close' }).focus();
    showDescription('5 %');
    expect(document.activeElement).not.toBe(dialog);
    showDescription('6 %');
    expect(document.activeElement).toBe(dialog);

    showDescription('7 %', <input />);
    screen.getByRole('textbox').focus();
    showDescription('8 %', <input />);
    expect(document.activeElement).toBe(screen.getByRole('textbox'));
  });

  it('shows the options of a dropdown with the current one selected', async () => {
    const onPressItem = vi.fn();
    const callback = () => undefined;
    const sheet = {
      visible: true,
      store: { post: { relation: 'FRIEND' } },
      entry: 'post.relation',
      data: [
        { input: 'Family', output: 'FAMILY', callback },
        { input: 'Friends', output: 'FRIEND' },
        { input: 'Anybody', disabled: true },
      ],
      onPressItem,
    };
    const options = () =>
      screen.getAllByRole('option').map((option) => {
        const states = [
          option.getAttribute('aria-selected') === 'true' && 'on',
          option.matches(':disabled') && 'off',
        ];
        return [option.textContent, ...states.filter(Boolean)].join(' ');
      });

    act(() => AppShellStore.set('dropdown', sheet));
    await screen.findByRole('dialog');
    expect(options()).toEqual(['Family', 'Friends on', 'Anybody off']);
    fireEvent.click(screen.getByRole('option', { name: 'Family' }));
    expect(onPressItem).toHaveBeenCalledWith('FAMILY', callback);
    expect(AppShellStore.dropdown.visible).toBe(true);

    act(() => AppShellStore.set('dropdown', { ...sheet, disabled: ['FRIEND'] }));
    expect(options()).toEqual(['Family', 'Friends on off', 'Anybody']);
    fireEvent.click(backdrop());
    expect(screen.queryByRole('dialog')).toBeNull();
  });
});
