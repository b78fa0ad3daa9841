import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Rolldown } from 'vite';

/** Identifies a build by a hash of the host page and of all file names that contain a hash. */
export function buildId(bundle: Rolldown.OutputBundle): string {
  const files = Object.keys(bundle).filter((name) => /-[\w-]{8}\.\w+$/.test(name));
  const page = readFileSync('index.html', 'utf8');
  return createHash('sha256')
    .update([page, ...files.sort()].join())
    .digest('hex')
    .slice(0, 16);
}
