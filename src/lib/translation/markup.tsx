import { cloneElement, createElement, Fragment, type ReactElement, type ReactNode } from 'react';

/** Elements for the tags of a text, by tag name: `{ strong: <b />, 1: <span className="pill" /> }`. */
export type Tags = Record<string, ReactElement>;

const TAG = /<([\w-]+)((?:\s+[\w-]+="[^"]*")*)\s*(?:\/>|>(.*?)<\/\1>)/gs;
const ATTRIBUTE = /([\w-]+)="([^"]*)"/g;
const BASIC_TAGS: Tags = { strong: <strong />, br: <br /> };

/** Replaces the placeholder "{{name}}" with its value, or with the bare name if there is none. */
export function fillValues<Value>(text: string, values: Record<string, Value>): (string | Value)[] {
  return text
    .split(/\{\{(.*?)\}\}/s)
    .map((piece, index) => {
      const name = piece.trim();
      if (index % 2 === 0) return piece;
      return Object.hasOwn(values, name) ? (values[name] as Value) : name;
    })
    .filter((piece) => piece !== '');
}

/**
 * Renders a text with elements for its tags. `fill` replaces the placeholders only after the tags are parsed,
 * so user input can't add markup.
 */
export function renderMarkup(text: string, tags: Tags, fill: (part: string) => ReactNode[]): ReactNode {
  const nodes: ReactNode[] = [];
  let end = 0;
  for (const match of text.matchAll(TAG)) {
    const [whole, name = '', attributes = '', content] = match;
    const element = tags[name] ?? BASIC_TAGS[name];
    if (!element) continue;
    nodes.push(...fill(text.slice(end, match.index)));
    const props = Object.fromEntries(
      [...attributes.matchAll(ATTRIBUTE)].map(([, attribute, value = '']) => [
        attribute,
        fill(value).join(''),
      ]),
    );
    nodes.push(
      content === undefined
        ? cloneElement(element, props)
        : cloneElement(element, props, renderMarkup(content, tags, fill)),
    );
    end = match.index + whole.length;
  }
  nodes.push(...fill(text.slice(end)));
  return nodes.length > 1 ? createElement(Fragment, null, ...nodes) : nodes[0];
}
