import type { Fetcher } from '@/services/createFetch';
import { fetchUms } from '@/services/fetchers';

/** "admin_post_created" gives "adminPostCreated". Letters that are capital already stay so. */
export function snakeToCamel(name: string): string {
  return name
    .split('_')
    .map((piece, index) => (index === 0 ? piece : piece.charAt(0).toUpperCase() + piece.slice(1)))
    .join('');
}

interface FunnelStep {
  column: string;
  isCamelCase?: boolean;
  fetcher?: Fetcher;
}

/** Records that the user reached a step. Raises when it could not be recorded. */
export function updateFunnel({
  column,
  isCamelCase = true,
  fetcher = fetchUms,
}: FunnelStep): Promise<unknown> {
  const body = JSON.stringify({ column: isCamelCase ? snakeToCamel(column) : column });
  return fetcher('/updateFunnel', { method: 'POST', body });
}
