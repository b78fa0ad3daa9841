import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Rolldown } from 'vite';

/** Names a build by its content: the host page, and the files whose names carry the hash of theirs. */
export function buildId(bundle: Rolldown.OutputBundle): string {
  const files = Object.keys(bundle).filter((name) => /-[\w-]{8}\.\w+$/.test(name));
  const page = readFileSync('index.html', 'utf8');
  return createHash('sha256')
    .update([page, ...files.sort()].join())
    .digest('hex')
    .slice(0, 16);
}
