import useSWR from 'swr';
import { useAbTest } from '@/kit/experiments/ExperimentsProvider';
import { withQuery } from '@/lib/address';
import { failureKind } from '@/services/AppError';
import { fetchAb, fetchBilling } from '@/services/fetchers';
import type { StoreCatalog } from './StoreCatalog';

const EXPERIMENT = 'MV_STORE';

/** Null when the user takes no part. Without an answer nobody knows, and the page says so. */
async function fetchVariant(path: string): Promise<string | null> {
  try {
    return (await fetchAb<{ variant: string } | null>(path))?.variant ?? null;
  } catch (failure) {
    if (failureKind(failure) === 'refused') return null;
    throw failure;
  }
}

/** The name of the user's catalogue; empty for who has no store. */
function useCatalogName(): string {
  const listed = useAbTest().variantOf?.(EXPERIMENT);
  const { data } = useSWR(listed ? null : `/user-experiments/${EXPERIMENT}`, fetchVariant, {
    suspense: true,
  });
  const variant = listed ?? data ?? 'A';
  if (variant === 'A') return '';
  return variant === 'B' ? 'test_catalog' : 'test_support_catalog';
}

/** What is for sale to the user; no catalogue for who has no store. */
export function useStoreCatalog(): { name: string; catalog: StoreCatalog | undefined } {
  const name = useCatalogName();
  const path = name && withQuery('/store/getStoreCatalog', { name });
  // Another device may have bought something.
  const settings = { suspense: true, revalidateOnFocus: true };
  const { data: catalog } = useSWR(path, fetchBilling<StoreCatalog>, settings);
  return { name, catalog };
}
