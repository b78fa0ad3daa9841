import { LanguageStore } from '@/i18n/LanguageStore';
import { lazyScreen } from '@/kit/lazyScreen';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { type Feature, ONBOARDED_TABLES } from '@/ui/page/Feature';
import texts from './texts';

const LatamRequest = lazyScreen(() => import('./withdraw/LatamRequest'));
const MigrationPage = lazyScreen(() => import('./withdraw/MigrationPage'));
const PayoutPage = lazyScreen(() => import('./page/PayoutPage'));
const VerifyIbanModal = lazyScreen(() => import('./verification/bank/VerifyIbanModal'));
const VerificationFlow = lazyScreen(() => import('./verification/VerificationFlow'));
const WithdrawGate = lazyScreen(() => import('./withdraw/WithdrawGate'));

const VERIFICATION = '/payout/verification';

/** Route tables of users who can withdraw money. */
const WITHDRAWAL_TABLES = ['normal', 'forcedPayout'] as const;

export default {
  texts,
  rows: [
    {
      in: ['normal', 'forcedPayout', 'missingData'],
      path: '/verification',
      blocksPrompts: true,
      title: 'own',
      show: () => <VerificationFlow base="/verification" />,
    },
    {
      in: WITHDRAWAL_TABLES,
      path: '/withdraw',
      exact: true,
      blocksPrompts: true,
      header: 'WITHDRAW',
      show: () => <WithdrawGate />,
    },
    {
      in: WITHDRAWAL_TABLES,
      path: '/withdraw/latam',
      exact: true,
      blocksPrompts: true,
      title: 'own',
      show: () => <LatamRequest />,
    },
    {
      in: WITHDRAWAL_TABLES,
      path: '/migration',
      exact: true,
      title: 'NewHeader.migration',
      show: () => <MigrationPage />,
    },
    {
      in: WITHDRAWAL_TABLES,
      path: VERIFICATION,
      blocksPrompts: true,
      title: 'own',
      show: () => <VerificationFlow base={VERIFICATION} />,
    },
    {
      in: WITHDRAWAL_TABLES,
      path: '/payout',
      exact: true,
      blocksPrompts: true,
      title: 'own',
      show: () => <PayoutPage />,
    },
    {
      in: WITHDRAWAL_TABLES,
      path: '/payout',
      isFallback: true,
      show: () => <RouterRedirect to={VERIFICATION} />,
    },
  ],
  transactions: {
    payout: async () => {
      const [{ payoutTransaction }] = await Promise.all([
        import('./payoutTransaction'),
        LanguageStore.load(texts),
      ]);
      return payoutTransaction;
    },
  },
  modals: [{ name: 'verifyIban', in: ONBOARDED_TABLES, show: () => <VerifyIbanModal /> }],
} satisfies Feature;
