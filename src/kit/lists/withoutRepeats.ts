import { isValidElement } from 'react';
import type { RenderItem } from './Rows';

/**
 * Pages overlap when something new has come between two of them. A list drops what it has, by the keys that it gives its
 * elements.
 */
export function withoutRepeats<Item>(data: readonly Item[], renderItem: RenderItem<Item>): readonly Item[] {
  const keys = new Set<string>();
  const items = data.filter((item, index) => {
    const element = renderItem({ item, index });
    if (!isValidElement(element) || element.key === null) return true;
    return !keys.has(element.key) && keys.add(element.key);
  });
  return items.length < data.length ? items : data;
}
