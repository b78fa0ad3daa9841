import { render } from '@testing-library/react';
import { type ReactNode, useLayoutEffect } from 'react';
import { createPath, MemoryRouter, useLocation } from 'react-router';
import { NavigationStore } from '../NavigationStore';
import { useRouterHandle } from '../useRouterHandle';

function AddressBar({ onChange }: { onChange: (address: string) => void }) {
  const router = useRouterHandle();
  const address = createPath(useLocation());
  useLayoutEffect(() => {
    NavigationStore.set('navigator', router);
    NavigationStore.init();
    onChange(address);
  }, [router, address, onChange]);
  return null;
}

/** Renders a screen at an address, with `NavigationStore` connected to the router. */
export function renderInRouter(start: string, screen: ReactNode = null) {
  let shown = start;
  const follow = (address: string) => {
    shown = address;
  };
  NavigationStore.reset();
  NavigationStore.set('history', [start]);
  const view = render(
    <MemoryRouter initialEntries={[start]}>
      <AddressBar onChange={follow} />
      {screen}
    </MemoryRouter>,
  );
  return { ...view, address: () => shown };
}
