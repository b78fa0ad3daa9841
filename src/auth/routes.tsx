import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import { ONBOARDED_TABLES } from '@/ui/page/Feature';
// These work whatever the account lacks or the service fails to answer. Their code is here at once: the user's state may
// soon lead elsewhere.
import LogoutPage from './LogoutPage';
import ResetPasswordRedirection from './ResetPasswordRedirection';

const ForgotPassword = lazyScreen(() => import('./ForgotPassword'));
const LoginOrSignup = lazyScreen(() => import('./LoginOrSignup'));
const MissingSignupInfoPage = lazyScreen(() => import('./MissingSignupInfoPage'));
const ResetPassword = lazyScreen(() => import('./ResetPassword'));
const VerifyEmail = lazyScreen(() => import('./VerifyEmail'));

/** Who has come in has no more to do there. */
const entrance = { exact: true, isBare: true, noReturn: true } as const;

export default {
  rows: [
    {
      in: ['signedIn'],
      path: '/logout',
      exact: true,
      noReturn: true,
      plain: true,
      show: () => <LogoutPage />,
    },
    {
      in: ['guest', 'signedIn'],
      path: ['/verify_email', '/verify-email'],
      isBare: true,
      noReturn: true,
      show: () => <VerifyEmail />,
    },
    { in: ['signedIn'], path: '/reset-password', ...entrance, show: () => <ResetPasswordRedirection /> },
    {
      in: ['guest'],
      path: '/login',
      ...entrance,
      preload: LoginOrSignup.preload,
      show: () => <LoginOrSignup variant="Login" />,
    },
    // One screen for both steps: it keeps what was typed in the first one.
    {
      in: ['guest'],
      path: '/sign-up',
      ...entrance,
      screen: 'sign-up',
      show: () => <LoginOrSignup variant="Signup" />,
    },
    {
      in: ['guest'],
      path: '/sign-up_2',
      ...entrance,
      screen: 'sign-up',
      show: () => <LoginOrSignup variant="CompleteSignup" />,
    },
    {
      in: ['guest'],
      path: ['/forgot-password', '/forgot-password/:type'],
      ...entrance,
      show: ({ type }) => <ForgotPassword type={type} />,
    },
    { in: ['guest'], path: '/reset-password', ...entrance, show: () => <ResetPassword /> },
    {
      in: ['welcome', ...ONBOARDED_TABLES],
      path: '/complete-sign-up',
      ...entrance,
      show: () => <MissingSignupInfoPage />,
    },
  ],
} satisfies Feature;
