import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { state } from './state.ts';

/** A new secret each run signs everybody out; a fixed one lets a session outlive a restart. */
const secret = process.env.SANDBOX_SECRET || randomBytes(32).toString('hex');

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const signatureOf = (content: string) => createHmac('sha256', secret).update(content).digest();

/** A JSON Web Token for the account. */
export function issueToken(accountId: number): string {
  const now = Math.floor(Date.now() / 1000);
  const content = [
    encode({ alg: 'HS256', typ: 'JWT' }),
    encode({ sub: String(accountId), iat: now, exp: now + state.tokenSeconds }),
  ].join('.');
  return `${content}.${signatureOf(content).toString('base64url')}`;
}

/** The account that a token speaks for, or nothing when it is forged, damaged or expired. */
export function readToken(token: string): number | undefined {
  const [header, payload, signature = ''] = token.split('.');
  const expected = signatureOf(`${header}.${payload}`);
  const given = Buffer.from(signature, 'base64url');
  if (!payload || given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const { sub, exp } = JSON.parse(Buffer.from(payload, 'base64url').toString());
  return exp * 1000 > Date.now() ? Number(sub) : undefined;
}
