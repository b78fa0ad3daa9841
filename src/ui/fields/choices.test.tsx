import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { BaseStore, createInstance } from '@/lib/BaseStore';
import { AppShellStore } from '@/stores/AppShellStore';
import { RootOverlays } from '../overlays/RootOverlays';
import { Checkbox } from './Checkbox';
import { Dropdown } from './Dropdown';
import { SwitchRow } from './SwitchRow';

const makeStore = () =>
  createInstance(
    class extends BaseStore {
      value: unknown = undefined;
      language = 'it';
      privacy: Record<string, unknown> = { all: 1, friends: 0, me: 0 };
    },
  );

beforeEach(() => LanguageStore.init('en'));
afterEach(() => {
  AppShellStore.reset();
});

describe('Dropdown', () => {
  it("stores the choice, runs the option's callback, closes the sheet, then runs the field's callback", async () => {
    const store = makeStore();
    const log: unknown[] = [];
    const logCall = (caller: string) => () =>
      void log.push([caller, store.language, Boolean(AppShellStore.dropdown.visible)]);
    const data = [
      { input: 'Italiano', output: 'it' },
      { input: 'English', output: 'en', callback: logCall('item') },
      { input: 'No language' },
    ];
    render(
      <>
        <Dropdown
          store={store}
          entry="language"
          data={data}
          title="IconName.year"
          callback={logCall('field')}
        />
        <RootOverlays />
      </>,
    );
    const field = screen.getByRole('button', { name: 'Year Italiano' });
    fireEvent.click(field);
    fireEvent.click(await screen.findByRole('option', { name: 'English' }));
    expect(log).toEqual([
      ['item', 'en', true],
      ['field', 'en', false],
    ]);
    expect([field.textContent, screen.queryByRole('dialog')]).toEqual(['English', null]);
  });

  it('shows the placeholder when no option matches the value', () => {
    const store = makeStore();
    const data = [{ input: 'Any' }, { input: 'Italiano', output: 'it' }];
    render(<Dropdown store={store} entry="value" data={data} placeholder="Choose" />);
    expect(screen.getByRole('button').textContent).toBe('Choose');
  });

  it('shows an error for a missing choice after a failed submit', () => {
    const store = makeStore();
    const data = [{ input: 'Italiano', output: 'it' }];
    render(<Dropdown store={store} entry="value" data={data} validator={{ min: 1 }} isSubmitted />);
    expect(screen.getByRole('button', { description: 'This field is required' })).toBeTruthy();
    act(() => store.set('value', 'it'));
    expect(screen.queryByText('This field is required')).toBeNull();
  });

  it("doesn't open while disabled, or when `onToggleSelector` is set", () => {
    const onToggleSelector = vi.fn();
    const store = makeStore();
    render(
      <>
        <Dropdown store={store} entry="language" disabled />
        <Dropdown store={store} entry="language" onToggleSelector={onToggleSelector} />
      </>,
    );
    for (const button of screen.getAllByRole('button')) fireEvent.click(button);
    expect([onToggleSelector.mock.calls.length, AppShellStore.dropdown]).toEqual([1, {}]);
  });
});

describe.each([
  ['checkbox', Checkbox],
  ['switch', SwitchRow],
] as const)('%s', (role, Field) => {
  it.each([
    [0, 1],
    [1, 0],
    [2, 2],
    [true, false],
    [false, true],
    [undefined, undefined],
    ['', ''],
  ])('changes %j to %j', (before, after) => {
    const store = makeStore();
    store.set('value', before);
    const callback = vi.fn();
    render(<Field store={store} entry="value" title="IconName.year" callback={callback} />);
    fireEvent.click(screen.getByRole(role, { name: 'Year' }));
    expect([store.value, callback.mock.calls]).toEqual([after, [[after]]]);
  });

  it('turns off the other options of its group', () => {
    const store = makeStore();
    render(<Field store={store} entry="privacy.friends" singular="privacy" title="IconName.year" />);
    fireEvent.click(screen.getByText('Year'));
    expect(store.privacy).toEqual({ all: 0, friends: 1, me: 0 });
  });
});
