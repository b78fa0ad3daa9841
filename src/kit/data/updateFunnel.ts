import type { Fetcher } from '@/services/createFetch';
import { fetchUms } from '@/services/fetchers';
import { snakeToCamel } from '../snakeToCamel';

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
