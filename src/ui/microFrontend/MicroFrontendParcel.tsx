import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useLocation } from 'react-router';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { ParcelProps } from '@/kit/microFrontend/contract';
import { isRequestFailure } from '@/services/request';
import { settings } from '@/services/settings';
import { AppShellStore } from '@/stores/AppShellStore';
import { homeRoute } from '@/stores/homeRoute';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { InFrame } from '../page/InFrame';
import { Screen } from '../page/Screen';
import { openParcel, type Parcel } from './parcel';
import type { LoadMicroFrontend } from './prepare';
import './MicroFrontendParcel.css';

type MicroFrontendName = '@mivelo/mf-network' | '@mivelo/mf-auth' | '@mivelo/mf-store';

export interface MicroFrontendProps {
  name: MicroFrontendName;
  config: LoadMicroFrontend;
  basename: string;
  /** Shows the public version for guests. */
  public?: boolean;
}

const navigateToUrl: ParcelProps['navigateToUrl'] = (requestedPath, { replace = false } = {}) => {
  // Opens the home route directly, without the redirect from `/`. If the user has requested another page
  // before, `/` is needed, because it also opens that page.
  const isForHome = requestedPath === '/' && UserStore.user.id && !NavigationStore.isFromPresent;
  const path = isForHome ? homeRoute() : requestedPath;
  void (replace ? NavigationStore.topTab(path) : NavigationStore.stack(path));
};
const onAuthSuccess: ParcelProps['onAuthSuccess'] = (payload) => void AppShellStore.onAuthSuccess(payload);
const showToast: ParcelProps['showToast'] = (text, about, hasFailed) => {
  // Requests that were cancelled by a sign-out have an empty error text.
  if (!text) return;
  ToastStore[hasFailed ? 'error' : 'success'](text, undefined, undefined, '');
  ToastStore.setSubject(about);
};

/** Converts a path of the app to a path of the URL, which includes the app's base path. */
const hrefOf = (pathname: string): string =>
  new URL(settings.BASENAME + pathname, window.location.origin).pathname;

/** Mounts a micro-frontend in the page's `#mf-root` element while rendered. */
export default observer(function MicroFrontendParcel({ config, ...args }: MicroFrontendProps) {
  const parcel = useRef<Parcel>(undefined);
  const [attempt, setAttempt] = useState(0);
  const [failure, setFailure] = useState<unknown>();
  const hasFrame = useContext(InFrame);
  const { key: locationKey, pathname } = useLocation();

  const props: ParcelProps = {
    name: args.name,
    navigateToUrl,
    onAuthSuccess,
    showToast,
    basename: args.basename,
    lng: LanguageStore.l,
    hasFrame,
    isCurrent: () => window.location.pathname === hrefOf(pathname),
    ...(args.public === undefined ? {} : { public: args.public }),
  };
  const open = useEffectEvent((container: HTMLElement) =>
    openParcel(container, config, props, (error) => {
      console.error(error);
      setFailure(error ?? true);
    }),
  );
  const update = useEffectEvent(() => parcel.current?.update(props));

  // A layout effect, so that the micro-frontend is hidden before the next page is painted.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt remounts the micro-frontend
  useLayoutEffect(() => {
    const container = document.getElementById('mf-root');
    if (!container) return undefined;
    setFailure(undefined);
    const openedParcel = open(container);
    parcel.current = openedParcel;
    return () => {
      parcel.current = undefined;
      openedParcel.close();
    };
  }, [config, attempt]);

  const isFirst = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only these props can change while mounted; the micro-frontend reads the address itself
  useEffect(() => {
    if (!isFirst.current) update();
    isFirst.current = false;
  }, [props.lng, props.basename, props.public, props.hasFrame, locationKey]);

  // Failed requests are repeated. After other failures, such as code that didn't load, the page is reloaded.
  const retry = () =>
    isRequestFailure(failure) ? setAttempt((count) => count + 1) : window.location.reload();
  if (failure) return <Screen failure={failure} onRetry={retry} />;
  return (
    hasFrame && (
      <div className="MicroFrontendParcel--arriving">
        <Screen isLoading noBack />
      </div>
    )
  );
});
