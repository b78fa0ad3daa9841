export const devicesSwrOptions = {
  suspense: true,
  dedupingInterval: 30_000,
  refreshInterval: 5 * 60_000,
} as const;
