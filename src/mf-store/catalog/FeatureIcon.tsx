import type { ReactNode } from 'react';

const automaticBankTransfer = (
  <>
    <path d="M6 17 20 8l14 9v2H6Z" fill="#7b52f3" />
    <path d="M9 21h4v9H9zM18 21h4v9h-4zM27 21h4v9h-4z" fill="#a79bf5" />
    <rect x="6" y="31" width="28" height="4" rx="1.5" fill="#7b52f3" />
    <circle cx="31" cy="11" r="7" fill="#ffd166" />
    <path
      d="M28 11a3 3 0 0 1 5-2.200M34 11a3 3 0 0 1-5 2.200M33.200 7v2h-2M28.800 15v-2h2"
      stroke="#874800"
      strokeWidth="1.200"
      strokeLinecap="round"
      fill="none"
    />
  </>
);

const noMoreCommissions = (
  <>
    <path d="M6 8a3 3 0 0 1 3-3h11l15 15a3 3 0 0 1 0 4L24 35a3 3 0 0 1-4 0L6 20Z" fill="#fb8da0" />
    <circle cx="13" cy="12" r="2.600" fill="#fff" />
    <path d="m17 25 8-6" stroke="#fff" strokeWidth="2" strokeLinecap="round" />
    <circle cx="18.500" cy="19.500" r="1.800" fill="#fff" />
    <circle cx="23.500" cy="25" r="1.800" fill="#fff" />
    <path d="M7 34 34 7" stroke="#d62950" strokeWidth="3" strokeLinecap="round" />
  </>
);

const customSupport = (
  <>
    <path d="M7 23v-3a13 13 0 0 1 26 0v3" stroke="#28793f" strokeWidth="3" fill="none" />
    <rect x="4" y="20" width="8" height="11" rx="4" fill="#69bb7b" />
    <rect x="28" y="20" width="8" height="11" rx="4" fill="#69bb7b" />
    <path d="M32 31c0 4-4 5-9 5" stroke="#28793f" strokeWidth="2" strokeLinecap="round" fill="none" />
    <circle cx="21" cy="36" r="2.500" fill="#28793f" />
    <path
      d="m20 15 1.600 3.400 3.600.400-2.700 2.500.800 3.600-3.300-1.800-3.300 1.800.800-3.600-2.700-2.500 3.600-.400Z"
      fill="#ffd166"
    />
  </>
);

const drawings: Record<string, ReactNode> = {
  AUTO_PAYOUT_FEATURE: automaticBankTransfer,
  NO_FEE: noMoreCommissions,
  DEDICATED_SUPPORT: customSupport,
};

export const FeatureIcon = ({ tag }: { tag: string }) => (
  <svg width="40" height="40" viewBox="0 0 40 40" aria-hidden="true">
    {drawings[tag]}
  </svg>
);
