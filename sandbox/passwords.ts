import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

/** Low on purpose: every test run hashes passwords, and the sandbox stores no real ones. */
const COST = { N: 1024 };

export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${scryptSync(password, salt, 32, COST).toString('hex')}`;
}

export function isCorrectPassword(password: string, hash: string): boolean {
  const [salt = '', key = ''] = hash.split(':');
  return timingSafeEqual(scryptSync(password, Buffer.from(salt, 'hex'), 32, COST), Buffer.from(key, 'hex'));
}
