import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Params } from 'react-router';
import { AppShellStore } from '@/stores/AppShellStore';
import { Redirect } from './Redirect';

const PhoneOnly = observer(function PhoneOnly({
  screen,
  to,
  replace,
}: { screen: ReactNode } & RedirectOptions) {
  if (AppShellStore.mobile) return screen;
  return (to || replace) && <Redirect to={to} replace={replace} />;
});

interface RedirectOptions {
  to?: string;
  /** Part of the current route to remove. */
  replace?: string;
}

/**
 * Wraps the `show` function of a route for phones. Wide screens are redirected to the screen that includes
 * the same content.
 */
export const phoneOnly =
  (show: (params: Params) => ReactNode, redirect: RedirectOptions = {}) =>
  (params: Params) => <PhoneOnly screen={show(params)} {...redirect} />;
