import { createHash } from 'node:crypto';
import type { Rolldown } from 'vite';

/** Identifies a build by a hash of the built host page and of all file names that contain a hash. */
export function buildId(page: string, bundle: Rolldown.OutputBundle): string {
  const files = Object.keys(bundle).filter((name) => /-[\w-]{8}\.\w+$/.test(name));
  return createHash('sha256')
    .update([page, ...files.sort()].join())
    .digest('hex')
    .slice(0, 16);
}
