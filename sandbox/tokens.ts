import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { state } from './state.ts';

/** Without `SANDBOX_SECRET` the key is random, so a restart signs out all users. */
const secret = process.env.SANDBOX_SECRET || randomBytes(32).toString('hex');

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const signatureOf = (content: string) => createHmac('sha256', secret).update(content).digest();

/** Log-in of an account. Ends when its token expires or is revoked. */
export interface Session {
  id: number;
  accountId: number;
}

let lastId = 0;

/** Ids increase with every session, even across restarts. */
export function newSessionId(): number {
  lastId = Math.max(lastId + 1, Date.now());
  return lastId;
}

const hasEnded = ({ id, accountId }: Session): boolean =>
  state.endedSessions.some((range) => range.accountId === accountId && range.from <= id && id <= range.to);

export function issueToken(accountId: number, sessionId = newSessionId()): string {
  const now = Math.floor(Date.now() / 1000);
  const content = [
    encode({ alg: 'HS256', typ: 'JWT' }),
    encode({ sub: String(accountId), sid: sessionId, iat: now, exp: now + state.tokenSeconds }),
  ].join('.');
  return `${content}.${signatureOf(content).toString('base64url')}`;
}

/** Returns the session of a token, or undefined if the token is invalid, expired or revoked. */
export function readToken(token: string): Session | undefined {
  const [header, payload, signature = ''] = token.split('.');
  const expectedSignature = signatureOf(`${header}.${payload}`);
  const signatureBytes = Buffer.from(signature, 'base64url');
  if (
    !payload ||
    signatureBytes.length !== expectedSignature.length ||
    !timingSafeEqual(signatureBytes, expectedSignature)
  )
    return undefined;
  const { sub, sid, exp } = JSON.parse(Buffer.from(payload, 'base64url').toString());
  const session = { id: sid, accountId: Number(sub) };
  return exp * 1000 > Date.now() && !hasEnded(session) ? session : undefined;
}
