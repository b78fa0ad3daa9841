/*
 * Checks how `Touchable` and `Button` treat presses: bubbling, keys, copying, the busy state and
 * field validation. Each test renders the component, fires DOM events and reads mocks,
 * `ToastStore.hint` or ARIA attributes. Effects that follow a promise are awaited with
 * `vi.waitFor`.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ToastStore } from '@/stores/ToastStore';
import { Button } from './Button';
import { withCopy } from './copying';
import { Touchable } from './Touchable';

// The button test finds its label by the English text, so the language must be set first.
beforeEach(() => LanguageStore.init('en'));

/**
 * Returns an action that stays pending until `finish` is called.
 */
const createPendingAction = () => {
  let finish = () => {};
  const action = vi.fn(() => new Promise<void>((done) => (finish = done)));
  // The wrapper reads `finish` at call time. Passing the variable itself would hand out the
  // initial no-op, since `action` replaces it on each call.
  return { action, finish: () => finish() };
};

describe('Touchable', () => {
  it('stops clicks from bubbling and logs a failed action', async () => {
    const onOuterPress = vi.fn();
    const failure = new Error('refused');
    // Also keeps the expected error out of the test output.
    const log = vi.spyOn(console, 'error').mockReturnValue();
    render(
      <Touchable onPress={onOuterPress}>
        <Touchable onPress={() => Promise.reject(failure)}>inner</Touchable>
      </Touchable>,
    );
    fireEvent.click(screen.getByText('inner'));
    // The rejection is logged only after an await, so the log can't be checked right after the
    // click.
    await vi.waitFor(() => expect(log).toHaveBeenCalledWith(failure));
    expect(onOuterPress).not.toHaveBeenCalled();
  });

  it.each([['Enter'], [' ']])('is activated by the key "%s", like a button', (key) => {
    const press = vi.fn();
    render(
      <Touchable onPress={press}>
        row <input />
      </Touchable>,
    );
    // The key event bubbles from the input to the area, which must ignore it, or typing a space
    // would press the row.
    fireEvent.keyDown(screen.getByRole('textbox'), { key });
    expect(press).not.toHaveBeenCalled();
    fireEvent.keyDown(screen.getByRole('button'), { key });
    expect(press).toHaveBeenCalledOnce();
  });

  it('copies its text even when disabled, and reports success or failure', async () => {
    const writeSpy = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValueOnce();
    const press = vi.fn();
    const pressDisabled = vi.fn();
    render(
      <Touchable disabled clipboard="AB12" onPress={press} onPressDisabled={pressDisabled}>
        code
      </Touchable>,
    );
    // The area is marked with `aria-disabled` only, so the click still reaches its handler.
    fireEvent.click(screen.getByText('code'));
    await vi.waitFor(() => expect(ToastStore.hint).toBe('Success.Touchable.clipboard'));
    expect(writeSpy).toHaveBeenCalledWith('AB12');
    // The click went to `onPressDisabled` in place of `onPress`, and copying replaced neither.
    expect([press.mock.calls.length, pressDisabled.mock.calls.length]).toEqual([0, 1]);

    writeSpy.mockRejectedValueOnce(new Error('not allowed'));
    fireEvent.click(screen.getByText('code'));
    await vi.waitFor(() => expect(ToastStore.hint).toBe('Error.Touchable.clipboard'));
    // Users can't select masked text by hand, so the message differs.
    writeSpy.mockRejectedValueOnce(new Error('not allowed'));
    await withCopy('secret', undefined, true)?.(undefined);
    expect(ToastStore.hint).toBe('Error.Touchable.hidden');
  });
});

describe('Button', () => {
  it('ignores clicks until the pending action has settled', async () => {
    const { action, finish } = createPendingAction();
    const pressDisabled = vi.fn();
    render(<Button title="DialogModal.confirm" onPress={action} onPressDisabled={pressDisabled} />);
    const button = screen.getByRole('button', { name: 'CONFIRM' });
    fireEvent.click(button);
    // This click arrives while the first promise is pending, so it goes to `onPressDisabled`: one
    // call for each mock.
    fireEvent.click(button);
    expect(action).toHaveBeenCalledOnce();
    expect(pressDisabled).toHaveBeenCalledOnce();
    expect(button.getAttribute('aria-busy')).toBe('true');

    finish();
    await vi.waitFor(() => expect(button.getAttribute('aria-busy')).toBeNull());
    // The total of two shows that the button accepts presses again once it has settled.
    fireEvent.click(button);
    expect(action).toHaveBeenCalledTimes(2);
  });

  it('runs only when all of its fields are valid', async () => {
    const press = vi.fn();
    const store = { post: { title: 'Films', price: 0 } };
    // Rules match `entries` by position: the price of 0 falls short of its minimum of 1, which
    // blocks the press.
    const rules = [{ min: 3 }, { min: 1, number: true }];
    const fields = { entries: ['post.title', 'post.price'], validators: rules, store };
    render(<Button title="DialogModal.confirm" onPress={press} {...fields} />);
    fireEvent.click(screen.getByRole('button'));
    expect([press.mock.calls.length, ToastStore.hint]).toEqual([0, 'Error.Button.press']);
    // Changed in place without a new render, so the second click passes only if the fields are
    // read at press time.
    store.post.price = 5;
    fireEvent.click(screen.getByRole('button'));
    expect(press).toHaveBeenCalledOnce();
  });
});
