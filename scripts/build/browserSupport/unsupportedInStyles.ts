import { compatData, type Feature, missingIn, partsOf } from './compatData.ts';
import type { UnsupportedFeature } from './unsupportedInScript.ts';

const { properties, selectors, types, 'at-rules': atRules } = compatData.css;

/** CSS functions. The data lists them among the types, or one level below. */
const functions = new Map<string, Feature>();
for (const [name, type] of Object.entries(types)) {
  for (const [part, its] of [...partsOf(type), [name, type] as const]) functions.set(part, its);
}

const FLEXIBLE_HEIGHTS = /\d[dls]v(h|w|min|max|b|i)\b/;

export function unsupportedInStyles(sheet: string): UnsupportedFeature[] {
  const css = sheet.replace(/\/\*.*?\*\//gs, '').replace(/url\([^)]*\)|"(\\.|[^"\\])*"/g, '');
  const found = new Map<string, UnsupportedFeature>();
  const note = (name: string, feature: unknown) => {
    const missing = feature ? missingIn(feature as Feature) : [];
    if (missing.length) found.set(name, { name, missing });
  };

  for (const [, name = '', value = ''] of css.matchAll(/(?<=[{;])\s*([a-z-]+)\s*:([^;{}]+)(?=[;}])/g)) {
    const property = properties[name];
    note(name, property);
    for (const [word] of value.matchAll(/(?<![\w-])[a-z][a-z-]+(?![\w(-])/g))
      note(`${name}: ${word}`, property?.[word]);
    for (const [, called = ''] of value.matchAll(/([a-z][\w-]*)\(/g))
      note(`${called}()`, functions.get(called));
    if (FLEXIBLE_HEIGHTS.test(value)) note('dvh', types.length?.viewport_percentage_units_dynamic);
  }
  for (const [, name = ''] of css.matchAll(/@([a-z-]+)/g)) note(`@${name}`, atRules[name]);
  for (const [selector] of css.matchAll(/(?<=^|[{};])[^{};@]+(?=\{)/g)) {
    for (const [, name = ''] of selector.matchAll(/:([a-z][a-z-]*)/g)) note(`:${name}`, selectors[name]);
    if (selector.includes('&')) note('nesting', selectors.nesting);
  }
  return [...found.values()];
}
