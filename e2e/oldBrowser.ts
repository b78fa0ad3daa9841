import {
  browsersWithout,
  compatData,
  type Feature,
  partsOf,
} from '../scripts/build/browserSupport/compatData';
import type { BrowserName } from '../scripts/build/browserSupport/oldestBrowsers';

/** Paths, starting at `window`, to all APIs that a browser's oldest supported version lacks. */
export function missingApis(browser: BrowserName): string[][] {
  const isNew = (feature: Feature) => browsersWithout(feature).includes(browser);
  const types = Object.entries({ ...compatData.api, ...compatData.javascript.builtins });
  return types.flatMap(([type, feature]) => {
    if (isNew(feature)) return [[type]];
    const parts = partsOf(feature).filter(([name, part]) => isNew(part) && !name.endsWith('_event'));
    return parts.flatMap(([part]) => {
      if (type === 'Window') return [[part]];
      if (part.endsWith('_static')) return [[type, part.replace('_static', '')]];
      // The data doesn't distinguish static and instance members of the language's built-in objects.
      return type in compatData.api
        ? [[type, 'prototype', part]]
        : [
            [type, part],
            [type, 'prototype', part],
          ];
    });
  });
}

/** Deletes APIs before a page loads. For `addInitScript`. */
export function removeApis(paths: string[][]) {
  for (const path of paths) {
    const name = path.pop() ?? '';
    const owner = path.reduce((object, step) => Object(object)[step], window as object | undefined);
    if (owner) Reflect.deleteProperty(owner, name);
  }
  const originalSupports = CSS.supports;
  // CSS features can't be removed, only reported as unsupported.
  CSS.supports = (...condition: string[]) =>
    !/:has/.test(condition[0] ?? '') && Reflect.apply(originalSupports, CSS, condition);
}
