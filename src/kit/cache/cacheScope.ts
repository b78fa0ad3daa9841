import { getAuthorizationToken, session, subjectOf } from '@/services/session';

/** Used in place of a user ID for guests. */
const GUEST = '6db57a3c';

const scopeOf = (token: string): string => subjectOf(token) ?? GUEST;

interface ScopeLookup {
  /** Undefined while the stored session is being read. */
  scope: string | undefined;
  done: Promise<string>;
}

function lookUpScope(): ScopeLookup {
  const lookup: ScopeLookup = {
    scope: session.token ? scopeOf(session.token) : undefined,
    done: getAuthorizationToken().then((token) => {
      lookup.scope = scopeOf(token);
      return lookup.scope;
    }),
  };
  return lookup;
}

let currentLookup = lookUpScope();
session.onChange(() => {
  currentLookup = lookUpScope();
});

/** Prefix of the cache keys of the current user: their ID from the session's token. */
export const cacheScope = {
  get known(): string | undefined {
    return currentLookup.scope;
  },
  whenReady(): Promise<string> {
    return currentLookup.done;
  },
};
