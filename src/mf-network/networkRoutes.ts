interface Place {
  path: string;
  exact?: boolean;
  /** Phones have the bottom navigation bar there. */
  hasNavBar?: boolean;
  /** Its tabs belong to the bar above them. */
  noShadow?: boolean;
}

/**
 * Where the screens of the network are, each below "/v2": all that the host has to know of them. A new one needs a row here and
 * one in `screens.ts`; links then lead to it, and phones find it in place of the main app's own.
 */
export const networkRoutes = [
  { path: '/search', hasNavBar: true },
  { path: '/sharings/:route', hasNavBar: true, noShadow: true },
  { path: '/profile/:id/posts' },
  { path: '/create/:route', exact: true },
  { path: '/create', exact: true, hasNavBar: true },
  { path: '/', exact: true, hasNavBar: true },
] as const satisfies readonly Place[];
