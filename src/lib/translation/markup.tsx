import { cloneElement, createElement, Fragment, type ReactElement, type ReactNode } from 'react';

/** What stands for the tags of a text, by their names: `{ strong: <b />, 1: <span className="pill" /> }`. */
export type Tags = Record<string, ReactElement>;

const TAG = /<([\w-]+)((?:\s+[\w-]+="[^"]*")*)\s*(?:\/>|>(.*?)<\/\1>)/gs;
const ATTRIBUTE = /([\w-]+)="([^"]*)"/g;
const BASIC_TAGS: Tags = { strong: <strong />, br: <br /> };

/** Fills "{{name}}" with the value of that name; a name without a value shows bare. */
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
 * The elements of a text. Tags are read before `fill` puts values into the parts between them, so a value, whatever a
 * person called a group, can never become markup.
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
