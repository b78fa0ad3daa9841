import { act, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { NavigationStore } from '@/stores/NavigationStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { Redirect } from './Redirect';
import { withRouteCallback } from './withRouteCallback';

it('runs the callback when the user leaves the route that opened the screen', () => {
  const cleanUp = vi.fn();
  const GroupPage = withRouteCallback(({ title }: { title: string }) => <h1>{title}</h1>, cleanUp);
  renderInRouter('/post/5/', <GroupPage title="Films" />);
  expect(screen.getByRole('heading').textContent).toBe('Films');
  act(() => void NavigationStore.stack('/post/5/chat'));
  act(() => void NavigationStore.back());
  expect(cleanUp).not.toHaveBeenCalled();
  expect(Object.keys(NavigationStore.callbacks)).toEqual(['/post/5']);
  act(() => NavigationStore.bottomTab('/home'));
  expect(cleanUp).toHaveBeenCalledOnce();
});

it('redirects on mount', () => {
  expect(renderInRouter('/post/5/chat', <Redirect replace="/chat" />).currentUrl()).toBe('/post/5');
  expect(renderInRouter('/post/5/refund', <Redirect to="/nowhere" />).currentUrl()).toBe('/nowhere');
});
