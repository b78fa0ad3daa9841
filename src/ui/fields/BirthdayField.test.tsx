import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { BirthdayField } from './BirthdayField';
import { birthdayText } from './birthday';

function Form() {
  const [birthday, setBirthday] = useState({ day: 1, month: 1, year: 2009 });
  return (
    <>
      <BirthdayField value={birthday} onChange={setBirthday} />
      <output>{birthdayText(birthday)}</output>
    </>
  );
}

it.each([
  ['a shorter month that the keyboard selects on the way', '31', ['6', '7'], '1990', '1990-07-31'],
  ['a year without 29 February', '29', ['2'], '2000', '2000-02-29'],
])('keeps the chosen day after %s', async (_what, day, months, year, birthday) => {
  await LanguageStore.init('en');
  render(<Form />);
  const choose = (label: string, value: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  choose('Day', day);
  for (const month of months) choose('Month', month);
  choose('Year', year);
  expect(screen.getByRole('status').textContent).toBe(birthday);
});

it('has no date while a part is empty, as after a password manager has filled in "07"', async () => {
  await LanguageStore.init('en');
  render(<Form />);
  fireEvent.change(screen.getByLabelText('Month'), { target: { value: '07' } });
  expect(screen.getByRole('status').textContent).toBe('');
  fireEvent.change(screen.getByLabelText('Month'), { target: { value: '7' } });
  expect(screen.getByRole('status').textContent).toBe('2009-07-01');
});

it('tells screen readers what is wrong with the date, as the first field gets the focus', async () => {
  await LanguageStore.init('en');
  const birthday = { day: 1, month: 1, year: new Date().getFullYear() };
  render(<BirthdayField value={birthday} onChange={() => {}} errors={['You are too young']} />);
  screen.getByRole('combobox', { name: 'Day', description: 'You are too young' });
});
