import { fireEvent, render, screen } from '@testing-library/react';
import { BrowserRouter } from 'react-router';
import { expect, it } from 'vitest';
import { useGoBack } from './useGoBack';

const Up = () => <button type="button" onClick={useGoBack('/group')} />;

it('leads up from a page that was opened by its address, and not back to it from there', () => {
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
