import type { Dictionary } from '@/lib/translation/dictionary';

/** What a visitor can meet before log-in. The rest follows while the first screen is read. */
export default import.meta.glob<Dictionary>(
  './{_top,CityAutoCompleteField,ConnectionError,DialogModal,Error,ForgotPassword,HeaderClassic,IconName,Info,Loader,Login,LoginOrSignup,MissingSignupInfoPage,NewForgotPasswordModal,NoConnection,Regex,ResetPassword,Success,Validation,VerifyEmail,VersionModal,VersionNotSupported}/it.ts',
  { base: '../texts', eager: true, import: 'default', query: '?start' },
);
