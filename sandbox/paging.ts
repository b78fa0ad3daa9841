import type { Context } from 'hono';

/** The page that a caller asks for, counted from 0. Who names no size gets the service's own. */
export function pageOf<Item>(c: Context, items: Item[], ownSize = 24): Item[] {
  const page = Math.max(0, Number(c.req.query('page')) || 0);
  const size = Number(c.req.query('size')) || ownSize;
  return items.slice(page * size, (page + 1) * size);
}
