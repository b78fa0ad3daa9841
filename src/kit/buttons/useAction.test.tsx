import { act, render, screen } from '@testing-library/react';
import { Activity } from 'react';
import { expect, it } from 'vitest';
import { FlatButton } from './FlatButton';

it('re-enables the button when the action ends while React hides the page', async () => {
  let end: () => void = () => undefined;
  const send = () => new Promise<void>((done) => (end = done));
  const app = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <FlatButton onClick={send}>Send</FlatButton>
    </Activity>
  );
  const { rerender } = render(app('visible'));
  const isBusy = () => screen.getByText('Send').closest('button')?.getAttribute('aria-busy');
  act(() => screen.getByText('Send').click());
  expect(isBusy()).toBe('true');
  rerender(app('hidden'));
  await act(async () => end());
  rerender(app('visible'));
  expect(isBusy()).toBeNull();
});
