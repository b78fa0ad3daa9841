import { Hono } from 'hono';
import type { Env } from '../http.ts';
import script from './mount.js?raw';
import page from './page.html?raw';

export const experiencesPage = new Hono<Env>()
  .get('/experiences.js', (c) => c.body(script, 200, { 'Content-Type': 'text/javascript; charset=utf-8' }))
  .get('/experiences/:id', (c) => c.html(page));
