import type { Plugin } from 'vite';

/** Names for development tools, by which a bundler takes a component for one that is needed. */
const NAMES = /^\w+\.displayName = .*;$/gm;
const COMPONENTS = /= (React\d*\.(?:forwardRef|createContext|memo))\(/g;
/** A class whose context is only said after it is needed for that alone. */
const CONTEXTS = /^(var (\w+) = class extends React\d*\.Component \{)$([\s\S]*?)^\2\.contextType = (\w+);$/gm;

/** Leaves out the router's links, forms and data loading: nothing of ours uses them, and every guest would load them. */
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
          .replace(CONTEXTS, '$1 static contextType = $4;$3'),
        map: null,
      }),
    },
  };
}
