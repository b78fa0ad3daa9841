import { randomBytes, randomInt } from 'node:crypto';
import { limitAttempts } from './attempts.ts';
import { refuse } from './refuse.ts';
import type { OutboxEntry } from './seeds/control.ts';
import { state } from './state.ts';

function send(entry: Omit<OutboxEntry, 'at'>): void {
  state.outbox.unshift({ ...entry, at: Date.now() });
}

export function sendMail(to: string, subject: string, text: string, link?: string): void {
  send({ to, kind: 'mail', subject, text, link });
}

/**
 * Sends a mail with a link to the group. The link has the origin of `requestUrl`, the current request's URL.
 */
export function sendGroupMail(
  to: string,
  { id, title }: { id: number; title: string },
  text: string,
  requestUrl: string,
): void {
  sendMail(to, title, text, new URL(`/post/${id}`, requestUrl).href);
}

export function sendSms(to: string, subject: string, text: string): void {
  send({ to, kind: 'sms', subject, text });
}

export const newLinkSecret = () => randomBytes(24).toString('hex');

const CODE_CHARACTERS = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789';
export const DIGITS = '0123456789';
const MAX_WRONG_CODES = 5;

/** Sends a confirmation code by text message or mail. It replaces the earlier code for the same `purpose`. */
export function sendCode(purpose: string, to: string, length = 4, characters = CODE_CHARACTERS): void {
  limitAttempts(`code ${purpose}`, { allowed: 5, minutes: 60, message: 'too_many_request' });
  const code = Array.from({ length }, () => characters[randomInt(characters.length)]).join('');
  state.codes[purpose] = { code, wrong: 0 };
  const kind = to.includes('@') ? 'mail' : 'sms';
  send({ to, kind, subject: 'Your code', text: `${code} is your Mivelo code.`, code });
}

/** Verifies a code and invalidates it. Refuses the request if the code is wrong. */
export function verifyCode(purpose: string, code: string | undefined): void {
  const sentCode = state.codes[purpose] ?? refuse(400, 'no_code_found');
  if (sentCode.wrong >= MAX_WRONG_CODES) refuse(429, 'too_many_tries');
  if (code?.trim().toUpperCase() !== sentCode.code) {
    sentCode.wrong += 1;
    refuse(400, 'invalid_code');
  }
  delete state.codes[purpose];
}
