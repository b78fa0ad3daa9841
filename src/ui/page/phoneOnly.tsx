import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Params } from 'react-router';
import { AppShellStore } from '@/stores/AppShellStore';
import { Redirect } from './Redirect';

const OnPhones = observer(function OnPhones({ screen, to, replace }: { screen: ReactNode } & Elsewhere) {
  if (AppShellStore.mobile) return screen;
  return (to || replace) && <Redirect to={to} replace={replace} />;
});

interface Elsewhere {
  to?: string;
  /** The part of the current address to leave out. */
  replace?: string;
}

/** For the `show` of a row whose screen is a part of another one where there is room: wide screens go there instead. */
export const phoneOnly =
  (show: (params: Params) => ReactNode, elsewhere: Elsewhere = {}) =>
  (params: Params) => <OnPhones screen={show(params)} {...elsewhere} />;
