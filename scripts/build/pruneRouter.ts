import type { Plugin } from 'vite';

/** Assignments of `displayName`. They keep the bundler from removing unused components. */
const NAMES = /^\w+\.displayName = .*;$/gm;
const COMPONENTS = /= (React\d*\.(?:forwardRef|createContext|memo))\(/g;
/** Classes whose `contextType` is assigned afterwards. This also keeps the bundler from removing them. */
const CONTEXTS = /^(var (\w+) = class extends React\d*\.Component \{)$([\s\S]*?)^\2\.contextType = (\w+);$/gm;
/** Warnings for developers, and checks whether a router is there. */
const WARNINGS = /^( +)(?:warning\($|invariant\(\s+useInRouterContext\(\),)[\s\S]*?^\1\);$/gm;
/** Navigation of routers with data loading. */
const DATA_NAVIGATION = 'isDataRoute ? useNavigateStable() : ';

/**
 * Removes the router's links, forms, data loading and warnings: the app doesn't use them, but every guest would
 * load them.
 */
export function pruneRouter(): Plugin {
  return {
    name: 'mivelo-prune-router',
    apply: 'build',
    transform: {
      filter: { id: /\/react-router\/dist\/production\// },
      handler: (code) => ({
        code: code
          .replace(NAMES, '')
          .replace(COMPONENTS, '= /* @__PURE__ */ $1(')
          .replace(CONTEXTS, '$1 static contextType = $4;$3')
          .replace(WARNINGS, '')
          .replace(DATA_NAVIGATION, ''),
        map: null,
      }),
    },
  };
}
