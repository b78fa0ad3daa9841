import { fireEvent, render, screen } from '@testing-library/react';
import { BrowserRouter } from 'react-router';
import { expect, it } from 'vitest';
import { useGoBack } from './useGoBack';

const Up = () => <button type="button" onClick={useGoBack('/group')} />;

it('replaces the page with the one above it when the app was opened here', () => {
  window.history.replaceState(null, '', '/group/chat');
  const { length } = window.history;
  render(
    <BrowserRouter>
      <Up />
    </BrowserRouter>,
  );
  fireEvent.click(screen.getByRole('button'));
  expect([window.location.pathname, window.history.length]).toEqual(['/group', length]);
});
