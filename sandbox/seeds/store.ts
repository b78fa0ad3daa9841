export const storeSeeds = () => ({
  /** Tags of the extra features that each account has bought, such as "NO_FEE". */
  storeFeatures: {} as Record<number, string[]>,
});
