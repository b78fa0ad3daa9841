import { Hono } from 'hono';
import type { Env } from '../env.ts';
import styles from './page.css?raw';
import page from './page.html?raw';
import script from './page.js?raw';

/** The sandbox for people: accounts, outbox, faults and what arrived. */
export const controlPage = new Hono<Env>()
  .get('/', (c) => c.html(page))
  .get('/page.css', (c) => c.body(styles, 200, { 'Content-Type': 'text/css; charset=utf-8' }))
  .get('/page.js', (c) => c.body(script, 200, { 'Content-Type': 'text/javascript; charset=utf-8' }));
