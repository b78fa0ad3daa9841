import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { SelectField } from './SelectField';

const labels = () =>
  [...document.querySelectorAll('option:not([hidden])')].map(({ textContent }) => textContent);

it('accepts plain and labelled values, in a list or a record', () => {
  const { rerender } = render(<SelectField labelTitle="Day" items={[1, 2]} value={2} onChange={vi.fn()} />);
  expect([labels(), screen.getByLabelText<HTMLSelectElement>('Day').value]).toEqual([['1', '2'], '2']);
  const items = { first: { value: 'it', label: 'Italy' }, second: 'Spain' };
  rerender(<SelectField labelTitle="Day" items={items} value="it" onChange={vi.fn()} />);
  expect([labels(), screen.getByLabelText<HTMLSelectElement>('Day').value]).toEqual([
    ['Italy', 'Spain'],
    'it',
  ]);
});

it("shows no value if it isn't among the options", () => {
  render(<SelectField labelTitle="Day" items={[1, 2]} value={31} onChange={vi.fn()} />);
  expect(screen.getByLabelText<HTMLSelectElement>('Day').value).toBe('');
});
