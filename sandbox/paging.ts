import type { Context } from 'hono';

/** Returns the page of items that the query parameters `page` (from 0) and `size` select. */
export function pageOf<Item>(c: Context, items: Item[], defaultSize = 24): Item[] {
  const page = Math.max(0, Number(c.req.query('page')) || 0);
  const size = Number(c.req.query('size')) || defaultSize;
  return items.slice(page * size, (page + 1) * size);
}
