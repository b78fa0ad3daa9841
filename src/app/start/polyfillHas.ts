/*
 * Polyfill for `:has()`, which Firefox supports since version 121. The build replaces each `:has()` in the
 * style sheets by an attribute selector, whose value is the encoded selector. This code sets the attribute on
 * the matching elements.
 */

const MARK_ATTRIBUTE = 'data-has';

const marks = new Set<string>();
let readSheetCount = 0;

function readMarks(rules: CSSRuleList): void {
  for (const rule of rules) {
    if (rule instanceof CSSStyleRule) {
      for (const [, mark = ''] of rule.selectorText.matchAll(/data-has~="([^"]+)"/g)) marks.add(mark);
    } else if ('cssRules' in rule) readMarks(rule.cssRules as CSSRuleList);
  }
}

function collect(first: Element | null, next: (element: Element) => Element | null): Element[] {
  const elements: Element[] = [];
  for (let element = first; element; element = next(element)) elements.push(element);
  return elements;
}

/**
 * Returns the elements to mark when `elements` matches the selector in `:has()`. The key is the combinator at
 * the start of that selector.
 */
const owners: Record<string, (found: Element) => (Element | null)[]> = {
  '': ({ parentElement }) => collect(parentElement, (element) => element.parentElement),
  '>': ({ parentElement }) => [parentElement],
  '+': ({ previousElementSibling }) => [previousElementSibling],
  '~': ({ previousElementSibling }) =>
    collect(previousElementSibling, (element) => element.previousElementSibling),
};

function markAll(): void {
  const { styleSheets } = document;
  if (styleSheets.length !== readSheetCount) {
    readSheetCount = styleSheets.length;
    for (const sheet of styleSheets) {
      try {
        readMarks(sheet.cssRules);
      } catch {
        // The style sheet is cross-origin or not loaded yet.
      }
    }
  }
  const expectedMarks = new Map<Element, Set<string>>();
  for (const mark of marks) {
    for (const selector of decodeURIComponent(mark).split(/,(?![^(]*\))/)) {
      const [, combinator = '', rest = ''] = /^\s*([>+~]?)\s*(.+)$/s.exec(selector) ?? [];
      for (const owner of [...document.querySelectorAll(rest)].flatMap((found) =>
        owners[combinator]?.(found),
      )) {
        if (owner) expectedMarks.set(owner, (expectedMarks.get(owner) ?? new Set()).add(mark));
      }
    }
  }
  for (const element of document.querySelectorAll(`[${MARK_ATTRIBUTE}]`)) {
    if (!expectedMarks.has(element)) element.removeAttribute(MARK_ATTRIBUTE);
  }
  for (const [element, elementMarks] of expectedMarks) {
    const value = [...elementMarks].join(' ');
    if (element.getAttribute(MARK_ATTRIBUTE) !== value) element.setAttribute(MARK_ATTRIBUTE, value);
  }
}

let isScheduled = false;
function scheduleMarking(): void {
  if (isScheduled) return;
  isScheduled = true;
  requestAnimationFrame(() => {
    isScheduled = false;
    markAll();
  });
}

export function polyfillHas(): void {
  new MutationObserver((changes) => {
    if (changes.some(({ attributeName }) => attributeName !== MARK_ATTRIBUTE)) scheduleMarking();
  }).observe(document, { attributes: true, childList: true, subtree: true });
  const events = ['load', 'change', 'focusin', 'focusout', 'pointerdown', 'pointerup'];
  for (const event of events) document.addEventListener(event, scheduleMarking, true);
  scheduleMarking();
}
