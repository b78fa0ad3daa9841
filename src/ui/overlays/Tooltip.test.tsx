import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Tooltip } from './Tooltip';

beforeEach(() => LanguageStore.init('en'));

const texts = {
  title: 'Validation.bool',
  description: 'Validation.min',
  inject: { description: [5] },
} as const;

it('opens on click and has an accessible name', async () => {
  render(<Tooltip {...texts} icon />);
  const info = screen.getByRole('button', {
    name: 'It must be marked. It must have 5 or more characters',
  });
  await userEvent.click(info);
  expect(screen.getByRole('tooltip').textContent).toBe('It must be markedIt must have 5 or more characters');
  await userEvent.keyboard('{Escape}');
  expect(screen.queryByRole('tooltip')).toBeNull();
});

it('shows nothing while hidden or without content', async () => {
  render(
    <Tooltip {...texts} hide id="plain">
      <button type="button">pay</button>
    </Tooltip>,
  );
  await userEvent.hover(screen.getByText('pay'));
  expect([screen.queryByRole('tooltip'), document.querySelectorAll('#plain > button').length]).toEqual([
    null,
    1,
  ]);
  cleanup();
  render(<Tooltip renderContent={() => null}>name</Tooltip>);
  await userEvent.hover(screen.getByText('name'));
  expect(screen.getByRole('tooltip').innerHTML).toBe('');
});
