/**
 * The code or the texts of a screen couldn't be loaded. Most browsers remember a failed import, so only reloading the
 * page is sure to help.
 */
export class ScreenLoadError extends Error {
  constructor(cause: unknown) {
    super('The code of a screen has not come', { cause });
  }
}
