import { act, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { RatingBlock } from './RatingBlock';

it('formats the rating in the current language', async () => {
  await LanguageStore.init('en');
  const { container } = render(<RatingBlock />);
  expect(container.textContent).toContain('4.5 out of 5');
  await act(() => LanguageStore.init('it'));
  expect(container.textContent).toContain('4,5 su 5');
});
