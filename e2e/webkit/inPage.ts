import type { Finder } from './finder';

/* These functions run in the page, so they can't use anything else from this module. */

export async function readElement<Arg, Result>(
  selector: string,
  pageFunction: (finder: Finder, element: HTMLElement, arg: Arg) => Result,
  arg: Arg,
): Promise<{ count: number; found?: Awaited<Result> }> {
  const { finder } = window;
  const elements = finder.querySelectorAll(finder.parseSelector(selector), document);
  const [element] = elements;
  if (!element || elements.length > 1) return { count: elements.length };
  return { count: 1, found: await pageFunction(finder, element, arg) };
}

interface ClickPoint {
  x: number;
  y: number;
  /** Why the element can't be clicked. */
  obstacle?: string;
}

/** Position for a click on an element, which is scrolled into view. */
export function findClickPoint(finder: Finder, element: HTMLElement): ClickPoint {
  const { innerHeight, innerWidth } = window;
  for (const state of ['visible', 'enabled'] as const)
    if (!finder.elementState(element, state, true).matches)
      return { x: 0, y: 0, obstacle: `it is not ${state}` };
  const { top, bottom, left, right } = element.getBoundingClientRect();
  if (top < 0 || left < 0 || bottom > innerHeight || right > innerWidth)
    element.scrollIntoView({ block: 'center', inline: 'nearest', behavior: 'instant' });
  // A link may wrap over several lines.
  const parts = [...element.getClientRects()];
  const part = parts.find(({ width, height }) => width * height > 1) ?? element.getBoundingClientRect();
  const x = part.left + part.width / 2;
  const y = part.top + part.height / 2;
  const hit = document.elementFromPoint(x, y);
  const label = hit?.closest('label');
  const isHit = element.contains(hit) || label?.control === element || label?.contains(element);
  // The element may be under a fixed bar.
  if (!isHit) element.scrollIntoView({ block: 'center', inline: 'nearest', behavior: 'instant' });
  return isHit ? { x, y } : { x, y, obstacle: `${hit?.outerHTML.slice(0, 160)} lies above it` };
}

export async function toJpeg(png: string): Promise<string> {
  const picture = new Image();
  picture.src = `data:image/png;base64,${png}`;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  return canvas.toDataURL('image/jpeg').split(',')[1] ?? '';
}
