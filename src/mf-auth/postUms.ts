import type { FetchOptions } from '@/services/createFetch';
import { fetchUms } from '@/services/fetchers';

export const postUms = <Reply>(path: string, body?: object, options?: FetchOptions): Promise<Reply> =>
  fetchUms<Reply>(path, { method: 'POST', body: JSON.stringify(body) }, options);
