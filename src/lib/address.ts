import { parseUrl } from './parseUrl';

type Value = string | number | boolean;

/** Half a character, as a cut emoji leaves it, can't be encoded. */
const encode = (value: string): string => encodeURIComponent(value.replace(/\p{Surrogate}/gu, '\ufffd'));

/**
 * Builds an address from fixed text and values: address`/user/${id}?q=${text}`. Every value is encoded,
 * so nothing that a person or a link brings can change which path or parameter is asked for.
 */
export function address(fixed: TemplateStringsArray, ...values: Value[]): string {
  return fixed.reduce((built, text, index) => {
    const value = String(values[index - 1]);
    // A segment "." or ".." would climb to another path when the address is resolved, encoded or not.
    const climbs = built.endsWith('/') && /^\.{1,2}$/.test(value);
    return built + (climbs ? '%252E' : encode(value)) + text;
  });
}

/** Adds parameters to a path. Absent ones are left out, a list gives one parameter per value. */
export function withQuery(
  path: string,
  parameters: Record<string, Value | Value[] | null | undefined>,
): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(parameters)) {
    if (value === null || value === undefined) continue;
    for (const single of [value].flat()) query.append(name, String(single));
  }
  const text = query.toString();
  return text ? path + (path.includes('?') ? '&' : '?') + text : path;
}

/** An absolute address of the app, for links that leave it and lead back to it. */
export function appUrl(path = ''): string {
  const { protocol, hostname, origin } = window.location;
  // On a phone the app may have a protocol of its own, which opens nothing elsewhere.
  const site = /^https?:$/.test(protocol) ? origin : `https://${hostname}`;
  return `${site}/${path.replace(/^\//, '')}`;
}

/** Browsers read "//host" and "/\\host" as another site. */
const isRooted = (path: string): boolean => /^\/(?![/\\])/.test(path);

/**
 * A place inside the app, from text that came from outside: a path that begins with one "/" and stays on our origin.
 * Anything else gives nothing.
 */
export function ownPath(text: string | null | undefined): string | undefined {
  const url = text && isRooted(text) && parseUrl(text, window.location.origin);
  if (!url || url.origin !== window.location.origin || !isRooted(url.pathname)) return undefined;
  return url.pathname + url.search + url.hash;
}

/** The secrets of links: also behind an "&" that became an HTML entity, and in an address that is itself a parameter. */
const SECRETS = /((?:verify_)?token(?:_referrer)?(?:=|%3D))(?:(?!%26)[^&#])*/gi;

/** Whether somebody who reads an address, or a part of it, could act as the user. */
export const holdsSecret = (text: string): boolean => text.search(SECRETS) >= 0;

/** An address as it may be logged: whoever reads the log can't act as the user. */
export const maskedAddress = (text: string): string =>
  new URL(text, window.location.origin).href.replace(SECRETS, '$1***');
