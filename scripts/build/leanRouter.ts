import type { Plugin } from 'vite';

/**
 * The router's package names its components for developer tools, in a way by which the build takes all of them for needed:
 * forms, prefetching, server components. Without the names it leaves out what nobody imports.
 */
export function leanRouter(): Plugin {
  return {
    name: 'mivelo-lean-router',
    apply: 'build',
    transform: {
      filter: { id: /react-router\/dist\/production\/chunk-.*\.mjs/ },
      handler: (code) => ({
        code: code
          .replace(/^\w+\.displayName = .*;$/gm, '')
          .replace(/= (React\d*\.(?:forwardRef|createContext)\()/g, '= /* @__PURE__ */ $1'),
        map: null,
      }),
    },
  };
}
