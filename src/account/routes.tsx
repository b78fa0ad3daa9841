import { lazyScreen } from '@/kit/lazyScreen';
import { type Feature, ONBOARDED_TABLES, VERIFIED_TABLES } from '@/ui/page/Feature';
import { settingsRows } from './settings/rows';
import texts from './texts';

const AvatarModal = lazyScreen(() => import('./identity/AvatarModal'));
const PasswordModal = lazyScreen(() => import('./identity/PasswordModal'));
const ProfileModal = lazyScreen(() => import('./identity/ProfileModal'));
const DeleteAccountValidationModal = lazyScreen(() => import('./leaving/DeleteAccountValidationModal'));
const ContactModal = lazyScreen(() => import('./help/support/ContactModal'));
const Faqs = lazyScreen(() => import('./help/Faqs'));
const FeedbackModal = lazyScreen(() => import('./help/feedback/FeedbackModal'));
const PostFaqs = lazyScreen(() => import('./help/groups/PostFaqs'));
const ServiceSupportPage = lazyScreen(() => import('./help/support/ServiceSupportPage'));
const AccountTrust = lazyScreen(() => import('./trust/AccountTrust'));
const VerifyEmailModal = lazyScreen(() => import('./trust/VerifyEmailModal'));

export default {
  texts,
  rows: [
    {
      in: VERIFIED_TABLES,
      path: '/faqs',
      exact: true,
      blocksPrompts: true,
      title: 'NewHeader.support',
      show: () => <Faqs />,
    },
    {
      in: VERIFIED_TABLES,
      path: '/faqs/post',
      exact: true,
      blocksPrompts: true,
      title: 'own',
      show: () => <PostFaqs />,
    },
    {
      in: ONBOARDED_TABLES,
      path: '/faqs/service-support',
      exact: true,
      blocksPrompts: true,
      title: 'NewHeader.support',
      show: () => <ServiceSupportPage />,
    },
    {
      in: VERIFIED_TABLES,
      path: '/account/trust',
      exact: true,
      title: 'NewHeader.account.trust',
      noShadow: true,
      hasNavBar: true,
      show: () => <AccountTrust />,
    },
    ...settingsRows,
  ],
  modals: [
    { name: 'avatar', show: () => <AvatarModal /> },
    { name: 'password', show: () => <PasswordModal /> },
    { name: 'profile', show: () => <ProfileModal /> },
    { name: 'deleteAccountValidationModal', show: () => <DeleteAccountValidationModal /> },
    { name: 'contact', show: () => <ContactModal /> },
    { name: 'feedbackModal', show: () => <FeedbackModal /> },
    { name: 'verifyEmail', show: () => <VerifyEmailModal /> },
  ],
} satisfies Feature;
