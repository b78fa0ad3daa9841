import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** Playwright's injected script, which finds elements and checks their state. */
export interface Finder {
  parseSelector: (selector: string) => unknown;
  querySelectorAll: (selector: unknown, root: Node) => HTMLElement[];
  elementState: (
    element: Element,
    state: 'visible' | 'enabled' | 'editable' | 'checked',
    isFrameVisible: true,
  ) => { matches: boolean };
  retarget: (element: Element, way: 'follow-label') => HTMLInputElement;
  fill: (element: Element, text: string) => unknown;
  selectOptions: (element: Element, options: readonly object[]) => string[] | string;
}

interface PlaywrightInternals {
  iso: {
    escapeForTextSelector: (text: string | RegExp, isExact: boolean) => string;
    escapeForAttributeSelector: (text: string | RegExp, isExact: boolean) => string;
  };
}

const require = createRequire(import.meta.url);
const BUNDLE = 'playwright-core/lib/coreBundle';
const { iso } = require(BUNDLE) as PlaywrightInternals;

const OPTIONS = JSON.stringify({
  isUnderTest: false,
  sdkLanguage: 'javascript',
  frameSeq: 0,
  testIdAttributeName: 'data-testid',
  stableRafCount: 1,
  browserName: 'webkit',
  shouldPrependErrorPrefix: false,
  isUtilityWorld: false,
  customEngines: [],
});

function readSource(): string {
  const bundle = readFileSync(require.resolve(BUNDLE), 'utf8');
  const [, quoted] = /injectedScriptSource\.ts"\(\)[\s\S]*?= ('(?:[^'\\]|\\.)*')/.exec(bundle) ?? [];
  const source: string = new Function(`return ${quoted}`)();
  // Some tests delete `Element.prototype.checkVisibility` to simulate old browsers, so the script uses a copy
  // that `finderScript` saves.
  return source.replaceAll('Element.prototype.checkVisibility', 'checkVisibility');
}

export const finderScript = `(() => {
  const module = {};
  const checkVisibility = Element.prototype.checkVisibility ?? (() => true);
  ${readSource()}
  window.finder = new (module.exports.InjectedScript())(globalThis, ${OPTIONS});
})()`;

export type Text = string | RegExp;

export interface RoleOptions {
  name?: Text;
  exact?: boolean;
  checked?: boolean;
  selected?: boolean;
  expanded?: boolean;
  disabled?: boolean;
  pressed?: boolean;
  level?: number;
}

export const byText = (text: Text, exact = false): string =>
  `internal:text=${iso.escapeForTextSelector(text, exact)}`;
export const byLabel = (text: Text, exact = false): string =>
  `internal:label=${iso.escapeForTextSelector(text, exact)}`;
export const hasText = (text: Text): string => `internal:has-text=${iso.escapeForTextSelector(text, false)}`;
export const byAltText = (text: Text, exact = false): string =>
  `internal:attr=[alt=${iso.escapeForAttributeSelector(text, exact)}]`;

export function byRole(role: string, { name, exact = false, ...states }: RoleOptions = {}): string {
  const nameFilter = name === undefined ? '' : `[name=${iso.escapeForAttributeSelector(name, exact)}]`;
  const stateFilters = Object.entries(states).map(([state, value]) => `[${state}=${value}]`);
  return `internal:role=${role}${stateFilters.join('')}${nameFilter}`;
}
