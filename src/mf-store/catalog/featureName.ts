const names: Record<string, string> = {
  AUTO_PAYOUT_FEATURE: 'AutomaticBankTransfer',
  NO_FEE: 'NoMoreCommissions',
  DEDICATED_SUPPORT: 'CustomSupport',
};

/** What the steps of a purchase are counted by. */
export const storeFeatureName = (tag: string): string => names[tag] ?? tag;
