import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { BottomBar } from './BottomBar';

it.each([
  ['en', ['Continue', 'Back']],
  ['ca', ['Continúa', 'Regresar']],
])('labels the buttons in the language "%s"', async (language, names) => {
  await LanguageStore.init(language);
  render(<BottomBar onBack={() => undefined} />);
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(names);
});

it('ignores further clicks while the action is pending', () => {
  const save = vi.fn(() => new Promise(() => {}));
  render(<BottomBar onClick={save}>Save</BottomBar>);
  const button = screen.getByRole('button', { name: 'Save' });
  fireEvent.click(button);
  fireEvent.click(button);
  expect(save).toHaveBeenCalledOnce();
});
