import type { Context } from 'hono';
import { deleteCookie, setCookie } from 'hono/cookie';

const SHELL_COOKIE = 'sandbox-phone';
export const SHELL_PATH = '/_sandbox/phone/shell.js';

export const isPhoneView = ({ headers }: Request): boolean =>
  (headers.get('cookie') ?? '').split('; ').includes(`${SHELL_COOKIE}=1`);

/**
 * Adds the phone's plugins to the host page, before the app's scripts, if the visitor uses the phone view.
 */
export const injectShell = (html: string, request: Request): string =>
  isPhoneView(request) ? html.replace('<head>', `<head><script src="${SHELL_PATH}"></script>`) : html;

export const enablePhoneView = (c: Context) =>
  setCookie(c, SHELL_COOKIE, '1', { path: '/', sameSite: 'Lax' });
export const disablePhoneView = (c: Context) => deleteCookie(c, SHELL_COOKIE, { path: '/' });
