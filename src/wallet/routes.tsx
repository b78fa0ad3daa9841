import { lazyScreen } from '@/kit/lazyScreen';
import { type Feature, VERIFIED_TABLES } from '@/ui/page/Feature';
import { Invoice } from './history/Invoice';
import { RefundRoutes } from './refund/RefundRoutes';
import texts from './texts';

const AccountWallet = lazyScreen(() => import('./page/AccountWallet'));
const AdminUltimatumAlert = lazyScreen(() => import('./refund/AdminUltimatumAlert'));
const ClosedCountryNotice = lazyScreen(() => import('./notices/ClosedCountryNotice'));
const ForcedPayoutNotice = lazyScreen(() => import('./notices/ForcedPayoutNotice'));
const HowWalletModal = lazyScreen(() => import('./page/HowWalletModal'));
const PaymentHistory = lazyScreen(() => import('./history/PaymentHistory'));
const RefundModal = lazyScreen(() => import('./refund/RefundModal'));

export default {
  texts,
  rows: [
    {
      in: VERIFIED_TABLES,
      path: ['/account/wallet', '/account/wallet/refund'],
      exact: true,
      title: 'NewHeader.account.wallet',
      noShadow: true,
      hasNavBar: true,
      show: () => <AccountWallet />,
    },
    {
      in: VERIFIED_TABLES,
      path: '/payment-history',
      exact: true,
      title: 'NewHeader.payment-history',
      show: () => <PaymentHistory />,
    },
    {
      in: VERIFIED_TABLES,
      path: '/invoice/:transactionId',
      exact: true,
      isFullScreen: true,
      show: ({ transactionId = '' }) => <Invoice transactionId={transactionId} />,
    },
    // Empty page below the refund dialog.
    { in: ['normal', 'closedMarket'], path: '/refund/details', exact: true, title: 'own', show: () => null },
  ],
  modals: [
    { name: 'refund', show: () => <RefundModal /> },
    { show: () => <RefundRoutes /> },
    { name: 'howWallet', show: () => <HowWalletModal /> },
    { in: ['normal'], show: () => <AdminUltimatumAlert /> },
    { in: ['closedMarket'], show: () => <ClosedCountryNotice /> },
    { in: ['forcedPayout'], show: () => <ForcedPayoutNotice /> },
  ],
} satisfies Feature;
