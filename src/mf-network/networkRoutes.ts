interface NetworkRoute {
  path: string;
  exact?: boolean;
  hasNavBar?: boolean;
  /** Hides the shadow of the top bar, for pages with tabs directly below the bar. */
  noShadow?: boolean;
}

/**
 * Routes of the network below "/v2", shared with the host app. A new screen needs an entry here and in
 * `screens.ts`. Links on phones then open the new screen instead of the main app's.
 */
export const networkRoutes = [
  { path: '/search', hasNavBar: true },
  { path: '/sharings/:route', hasNavBar: true, noShadow: true },
  { path: '/profile/:id/posts' },
  { path: '/create/:route', exact: true },
  { path: '/create', exact: true, hasNavBar: true },
  { path: '/', exact: true, hasNavBar: true },
] as const satisfies readonly NetworkRoute[];
