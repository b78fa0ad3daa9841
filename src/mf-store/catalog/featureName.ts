const names: Record<string, string> = {
  AUTO_PAYOUT_FEATURE: 'AutomaticBankTransfer',
  NO_FEE: 'NoMoreCommissions',
  DEDICATED_SUPPORT: 'CustomSupport',
};

/** Analytics name of a store feature. */
export const storeFeatureName = (tag: string): string => names[tag] ?? tag;
