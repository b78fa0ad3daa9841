import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import { ONBOARDED_TABLES } from '@/ui/page/Feature';
// Imported eagerly: these pages have to work even if the account is incomplete or the service fails, and the
// user may be redirected soon.
import LogoutPage from './LogoutPage';
import ResetPasswordRedirection from './ResetPasswordRedirection';

const ForgotPassword = lazyScreen(() => import('./ForgotPassword'));
const LoginOrSignup = lazyScreen(() => import('./LoginOrSignup'));
const MissingSignupInfoPage = lazyScreen(() => import('./MissingSignupInfoPage'));
const ResetPassword = lazyScreen(() => import('./ResetPassword'));
const VerifyEmail = lazyScreen(() => import('./VerifyEmail'));

/** With `noRedirectTarget`, users aren't sent back to these pages after signing in. */
const authPage = { exact: true, isFullScreen: true, noRedirectTarget: true } as const;

export default {
  rows: [
    {
      in: ['signedIn'],
      path: '/logout',
      exact: true,
      noRedirectTarget: true,
      plain: true,
      show: () => <LogoutPage />,
    },
    {
      in: ['guest', 'signedIn'],
      path: ['/verify_email', '/verify-email'],
      isFullScreen: true,
      noRedirectTarget: true,
      show: () => <VerifyEmail />,
    },
    { in: ['signedIn'], path: '/reset-password', ...authPage, show: () => <ResetPasswordRedirection /> },
    {
      in: ['guest'],
      path: '/login',
      ...authPage,
      preload: LoginOrSignup.preload,
      show: () => <LoginOrSignup variant="Login" />,
    },
    // Both steps share a screen, which keeps the input of the first step.
    {
      in: ['guest'],
      path: '/sign-up',
      ...authPage,
      screen: 'sign-up',
      show: () => <LoginOrSignup variant="Signup" />,
    },
    {
      in: ['guest'],
      path: '/sign-up_2',
      ...authPage,
      screen: 'sign-up',
      show: () => <LoginOrSignup variant="CompleteSignup" />,
    },
    {
      in: ['guest'],
      path: ['/forgot-password', '/forgot-password/:type'],
      ...authPage,
      show: ({ type }) => <ForgotPassword type={type} />,
    },
    { in: ['guest'], path: '/reset-password', ...authPage, show: () => <ResetPassword /> },
    {
      in: ['welcome', ...ONBOARDED_TABLES],
      path: '/complete-sign-up',
      ...authPage,
      show: () => <MissingSignupInfoPage />,
    },
  ],
} satisfies Feature;
