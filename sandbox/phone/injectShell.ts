export const SHELL_COOKIE = 'sandbox-phone';
export const SHELL_ADDRESS = '/_sandbox/phone/shell.js';

export const isPhone = ({ headers }: Request): boolean =>
  (headers.get('cookie') ?? '').split('; ').includes(`${SHELL_COOKIE}=1`);

/** Puts the phone's plugins into the host page, before anything of the app runs, while the visitor uses the shell. */
export const injectShell = (html: string, request: Request): string =>
  isPhone(request) ? html.replace('<head>', `<head><script src="${SHELL_ADDRESS}"></script>`) : html;
