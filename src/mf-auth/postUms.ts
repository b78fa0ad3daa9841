import type { FetchOptions } from '@/services/createFetch';
import { fetchUms } from '@/services/fetchers';

export const postUms = <ResponseData>(
  path: string,
  body?: object,
  options?: FetchOptions,
): Promise<ResponseData> =>
  fetchUms<ResponseData>(path, { method: 'POST', body: JSON.stringify(body) }, options);
