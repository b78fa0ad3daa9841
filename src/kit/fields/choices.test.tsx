import { fireEvent, render, screen } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { phonePrefixes } from '@/services/phonePrefixes';
import { OutlinedSelect } from './OutlinedSelect';
import { SelectableList } from './SelectableList';

describe('SelectableList', () => {
  const options = ['a', 'b', 'c'].map((name) => ({ name, title: name, disabled: name === 'c' }));
  const pressed = () => screen.queryAllByRole('button', { pressed: true }).map((card) => card.textContent);

  it.each([
    ['b', ['b']],
    [
      ['a', 'c'],
      ['a', 'c'],
    ],
    ['', []],
  ])('marks the options of %j as selected', (value, names) => {
    render(<SelectableList options={options} value={value} />);
    expect(pressed()).toEqual(names);
  });

  it('calls the latest onChange on every press and stays controlled', () => {
    const first = vi.fn();
    const latest = vi.fn();
    const { rerender } = render(<SelectableList options={options} value="a" onChange={first} />);
    rerender(<SelectableList options={options} value="a" onChange={latest} />);
    for (const name of ['a', 'b', 'c']) fireEvent.click(screen.getByText(name));
    expect(latest.mock.calls).toEqual([['a'], ['b']]);
    expect(first).not.toHaveBeenCalled();
    expect(pressed()).toEqual(['a']);
  });
});

describe('OutlinedSelect', () => {
  const options = phonePrefixes.map(({ label, value }) => ({ name: label, value }));
  const field = () => screen.getByRole('button', { name: /^Dial code/ });
  const open = () => fireEvent.click(field());

  it('stores and reports the selected option, and changes nothing when dismissed', () => {
    const change = vi.fn();
    const select = { options, onChange: change, 'aria-label': 'Dial code' };
    const { rerender } = render(<OutlinedSelect {...select} placeholder="Country" />);
    expect(field().textContent).toBe('Country');

    open();
    fireEvent.keyDown(screen.getByRole('listbox'), { key: 'Escape' });
    expect([screen.queryByRole('listbox'), change.mock.calls.length]).toEqual([null, 0]);

    open();
    fireEvent.click(screen.getByRole('option', { name: 'España (+34)' }));
    expect(change.mock.calls).toEqual([['+34']]);
    expect(screen.queryByRole('listbox')).toBeNull();

    rerender(<OutlinedSelect {...select} defaultValue="+39" />);
    expect(field().textContent).toBe('España (+34)');
  });

  it('focuses the selected option, then moves by arrow keys and first letters', () => {
    render(<OutlinedSelect options={options} defaultValue="+34" aria-label="Dial code" />);
    open();
    const steps = ['ArrowDown', 'g', 'g', 'ArrowUp', 'End', 'Home'].map((key) => {
      fireEvent.keyDown(document.activeElement as Element, { key });
      return document.activeElement?.textContent;
    });
    expect(steps).toEqual([
      'United Kingdom (+44)',
      'Germany (+49)',
      'Greece (+30)',
      'France (+33)',
      'Slovakia (+421)',
      'Italia (+39)',
    ]);
  });

  it('searches anew after a pause also on iPads, whose key events have the time 0', () => {
    render(<OutlinedSelect options={options} defaultValue="+34" aria-label="Dial code" />);
    open();
    const press = (key: string) => {
      const event = new KeyboardEvent('keydown', { key, bubbles: true });
      fireEvent(document.activeElement as Element, Object.defineProperty(event, 'timeStamp', { value: 0 }));
      return document.activeElement?.textContent;
    };
    expect(press('g')).toMatch(/^G/);
    vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
    expect(press('f')).toMatch(/^F/);
  });
});
