import type { Plugin } from 'vite';

/** Returns the text between the bracket at `start` and its closing bracket. */
function insideBrackets(css: string, start: number): string {
  let depth = 0;
  for (let end = start; end < css.length; end += 1) {
    if (css[end] === '(') depth += 1;
    if (css[end] === ')') depth -= 1;
    if (depth === 0) return css.slice(start + 1, end);
  }
  throw new Error(`Missing closing bracket in the style sheet: ${css.slice(start, start + 60)}`);
}

/** Returns an attribute selector with the same specificity as `:has(selector)`. */
function markFor(selector: string): string {
  const weight = selector.match(/[.[]|(?<!:):(?!is|not|where|:)/g)?.length ?? 0;
  const mark = `[data-has~="${encodeURIComponent(selector)}"]`;
  if (weight === 0) return `:where(${mark})`;
  return weight === 1 ? mark : `${mark}:not(${'._'.repeat(weight - 1)})`;
}

function withMarks(css: string): string {
  const start = css.indexOf(':has(');
  if (start < 0) return css;
  const selector = insideBrackets(css, start + 4);
  const rest = css.slice(start + selector.length + 6);
  return `${css.slice(0, start)}:is(:has(${selector}), ${markFor(selector)})${withMarks(rest)}`;
}

/** Supports `:has` in Firefox before 121, where `src/app/start/polyfillHas.ts` marks the matching elements. */
export function hasSelector(): Plugin {
  return {
    name: 'mivelo-has-selector',
    enforce: 'pre',
    transform: (code, id) => (id.endsWith('.css') ? { code: withMarks(code), map: null } : undefined),
  };
}
