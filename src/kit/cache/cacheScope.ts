import { getAuthorizationToken, session, subjectOf } from '@/services/session';

/** Stands in for the subject while nobody is signed in. */
const GUEST = '6db57a3c';

const scopeOf = (token: string): string => subjectOf(token) ?? GUEST;

interface Lookup {
  /** Absent while the stored session is being read. */
  scope: string | undefined;
  done: Promise<string>;
}

function lookUp(): Lookup {
  const lookup: Lookup = {
    scope: session.token ? scopeOf(session.token) : undefined,
    done: getAuthorizationToken().then((token) => {
      lookup.scope = scopeOf(token);
      return lookup.scope;
    }),
  };
  return lookup;
}

let current = lookUp();
session.onChange(() => {
  current = lookUp();
});

/** Whose cache entries a screen that opens now reads and fills: those of the token held at this moment. */
export const cacheScope = {
  get known(): string | undefined {
    return current.scope;
  },
  whenKnown(): Promise<string> {
    return current.done;
  },
};
