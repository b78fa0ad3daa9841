import { render } from '@testing-library/react';
import { type ReactNode, useLayoutEffect } from 'react';
import { createPath, MemoryRouter, useLocation } from 'react-router';
import { NavigationStore } from '../NavigationStore';
import { useRouterHandle } from '../useRouterHandle';

function AddressBar({ onChange }: { onChange: (url: string) => void }) {
  const router = useRouterHandle();
  const url = createPath(useLocation());
  useLayoutEffect(() => {
    NavigationStore.set('navigator', router);
    NavigationStore.init();
    onChange(url);
  }, [router, url, onChange]);
  return null;
}

/** Renders a screen at a URL, with `NavigationStore` connected to the router. */
export function renderInRouter(startUrl: string, screen: ReactNode = null) {
  let currentUrl = startUrl;
  const updateUrl = (url: string) => {
    currentUrl = url;
  };
  NavigationStore.reset();
  NavigationStore.set('history', [startUrl]);
  const view = render(
    <MemoryRouter initialEntries={[startUrl]}>
      <AddressBar onChange={updateUrl} />
      {screen}
    </MemoryRouter>,
  );
  return { ...view, currentUrl: () => currentUrl };
}
