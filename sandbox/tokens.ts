import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { state } from './state.ts';

/** A new secret each run signs everybody out; a fixed one lets a session outlive a restart. */
const secret = process.env.SANDBOX_SECRET || randomBytes(32).toString('hex');

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const signatureOf = (content: string) => createHmac('sha256', secret).update(content).digest();

/** From a token's issue until it runs out or somebody ends it. */
export interface Session {
  id: number;
  accountId: number;
}

let lastId = 0;

/** Greater than all before it, also after a restart. */
export function newSessionId(): number {
  lastId = Math.max(lastId + 1, Date.now());
  return lastId;
}

const hasEnded = ({ id, accountId }: Session): boolean =>
  state.endedSessions.some((one) => one.accountId === accountId && one.from <= id && id <= one.to);

/** A JSON Web Token for the account. */
export function issueToken(accountId: number, sessionId = newSessionId()): string {
  const now = Math.floor(Date.now() / 1000);
  const content = [
    encode({ alg: 'HS256', typ: 'JWT' }),
    encode({ sub: String(accountId), sid: sessionId, iat: now, exp: now + state.tokenSeconds }),
  ].join('.');
  return `${content}.${signatureOf(content).toString('base64url')}`;
}

/** The session that a token stands for, or nothing when it is forged, damaged, expired or ended. */
export function readToken(token: string): Session | undefined {
  const [header, payload, signature = ''] = token.split('.');
  const expected = signatureOf(`${header}.${payload}`);
  const given = Buffer.from(signature, 'base64url');
  if (!payload || given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const { sub, sid, exp } = JSON.parse(Buffer.from(payload, 'base64url').toString());
  const session = { id: sid, accountId: Number(sub) };
  return exp * 1000 > Date.now() && !hasEnded(session) ? session : undefined;
}
