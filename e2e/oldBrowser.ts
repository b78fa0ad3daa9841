import { compatData, type Feature, missingIn, partsOf } from '../scripts/build/floor/compatData';
import type { BrowserName } from '../scripts/build/floor/oldestBrowsers';

/** The way to everything that one of the oldest browsers lacks, from the window on: for `lacks`. */
export function newSince(browser: BrowserName): string[][] {
  const isNew = (feature: Feature) => missingIn(feature).includes(browser);
  const types = Object.entries({ ...compatData.api, ...compatData.javascript.builtins });
  return types.flatMap(([type, feature]) => {
    if (isNew(feature)) return [[type]];
    const parts = partsOf(feature).filter(([name, part]) => isNew(part) && !name.endsWith('_event'));
    return parts.flatMap(([part]) => {
      if (type === 'Window') return [[part]];
      if (part.endsWith('_static')) return [[type, part.replace('_static', '')]];
      // The language's own objects don't say which it is.
      return type in compatData.api
        ? [[type, 'prototype', part]]
        : [
            [type, part],
            [type, 'prototype', part],
          ];
    });
  });
}

/** Takes it all away before a page loads. For `addInitScript`. */
export function lacks(features: string[][]) {
  for (const way of features) {
    const name = way.pop() ?? '';
    const owner = way.reduce((object, step) => Object(object)[step], window as object | undefined);
    if (owner) Reflect.deleteProperty(owner, name);
  }
  const knows = CSS.supports;
  // Of the styles it can only be said.
  CSS.supports = (...question: string[]) =>
    !/:has/.test(question[0] ?? '') && Reflect.apply(knows, CSS, question);
}
