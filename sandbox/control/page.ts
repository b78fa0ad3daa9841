import { Hono } from 'hono';
import type { Env } from '../http.ts';
import { disablePhoneView, enablePhoneView } from '../phone/injectShell.ts';
import operator from './operator.js?raw';
import styles from './page.css?raw';
import page from './page.html?raw';
import script from './page.js?raw';
import signIn from './signIn.html?raw';
import signInScript from './signIn.js?raw';

const javascript = { 'Content-Type': 'text/javascript; charset=utf-8' };

export const controlPage = new Hono<Env>()
  .get('/', (c) => c.html(page))
  .get('/page.css', (c) => c.body(styles, 200, { 'Content-Type': 'text/css; charset=utf-8' }))
  .get('/page.js', (c) => c.body(script, 200, javascript))
  .get('/operator.js', (c) => c.body(operator, 200, javascript))
  .get('/signIn.js', (c) => c.body(signInScript, 200, javascript))

  /** Opens a case: signs in its user, on a phone or in a browser, and redirects to its page. */
  .get('/try/:name', (c) => {
    if (c.req.query('on') === 'phone') enablePhoneView(c);
    else disablePhoneView(c);
    return c.html(signIn);
  });
