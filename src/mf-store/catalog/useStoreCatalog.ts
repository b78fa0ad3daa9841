import useSWR from 'swr';
import { useAbTest } from '@/kit/experiments/ExperimentsProvider';
import { withQuery } from '@/lib/urls';
import { failureKind } from '@/services/AppError';
import { fetchAb, fetchBilling } from '@/services/fetchers';
import type { StoreCatalog } from './StoreCatalog';

const EXPERIMENT = 'MV_STORE';

/**
 * The user's variant of the store experiment, or null if the user isn't part of it. Other failures are
 * thrown, so that the page shows an error.
 */
async function fetchVariant(path: string): Promise<string | null> {
  try {
    return (await fetchAb<{ variant: string } | null>(path))?.variant ?? null;
  } catch (failure) {
    if (failureKind(failure) === 'refused') return null;
    throw failure;
  }
}

/** Name of the user's catalogue. Empty if the store isn't open to the user. */
function useCatalogName(): string {
  const listedVariant = useAbTest().variantOf?.(EXPERIMENT);
  const { data } = useSWR(listedVariant ? null : `/user-experiments/${EXPERIMENT}`, fetchVariant, {
    suspense: true,
  });
  const variant = listedVariant ?? data ?? 'A';
  if (variant === 'A') return '';
  return variant === 'B' ? 'test_catalog' : 'test_support_catalog';
}

/** `catalog` is undefined if the store isn't open to the user. */
export function useStoreCatalog(): { name: string; catalog: StoreCatalog | undefined } {
  const name = useCatalogName();
  const path = name && withQuery('/store/getStoreCatalog', { name });
  // The user may have bought something on another device.
  const swrOptions = { suspense: true, revalidateOnFocus: true };
  const { data: catalog } = useSWR(path, fetchBilling<StoreCatalog>, swrOptions);
  return { name, catalog };
}
