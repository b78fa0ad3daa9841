import { browsersWithout, compatData, type Feature, partsOf } from './compatData.ts';
import type { UnsupportedFeature } from './unsupportedInScript.ts';

const { properties, selectors, types, 'at-rules': atRules } = compatData.css;

/** CSS functions. The data lists them among the types, or one level below. */
const functions = new Map<string, Feature>();
for (const [name, type] of Object.entries(types)) {
  for (const [part, feature] of [...partsOf(type), [name, type] as const]) functions.set(part, feature);
}

const FLEXIBLE_HEIGHTS = /\d[dls]v(h|w|min|max|b|i)\b/;

export function unsupportedInStyles(sheet: string): UnsupportedFeature[] {
  const css = sheet.replace(/\/\*.*?\*\//gs, '').replace(/url\([^)]*\)|"(\\.|[^"\\])*"/g, '');
  const unsupported = new Map<string, UnsupportedFeature>();
  const addIfUnsupported = (name: string, feature: unknown) => {
    const missing = feature ? browsersWithout(feature as Feature) : [];
    if (missing.length) unsupported.set(name, { name, missing });
  };

  for (const [, name = '', value = ''] of css.matchAll(/(?<=[{;])\s*([a-z-]+)\s*:([^;{}]+)(?=[;}])/g)) {
    const property = properties[name];
    addIfUnsupported(name, property);
    for (const [word] of value.matchAll(/(?<![\w-])[a-z][a-z-]+(?![\w(-])/g))
      addIfUnsupported(`${name}: ${word}`, property?.[word]);
    for (const [, functionName = ''] of value.matchAll(/([a-z][\w-]*)\(/g))
      addIfUnsupported(`${functionName}()`, functions.get(functionName));
    if (FLEXIBLE_HEIGHTS.test(value))
      addIfUnsupported('dvh', types.length?.viewport_percentage_units_dynamic);
  }
  for (const [, name = ''] of css.matchAll(/@([a-z-]+)/g)) addIfUnsupported(`@${name}`, atRules[name]);
  for (const [selector] of css.matchAll(/(?<=^|[{};])[^{};@]+(?=\{)/g)) {
    for (const [, name = ''] of selector.matchAll(/:([a-z][a-z-]*)/g))
      addIfUnsupported(`:${name}`, selectors[name]);
    if (selector.includes('&')) addIfUnsupported('nesting', selectors.nesting);
  }
  return [...unsupported.values()];
}
