import { toResult } from '@/services/AppError';
import { mailMaybeSentText } from '@/services/failureText';
import { sendVerificationEmail } from '@/services/phoneNumber';
import { ToastStore } from '../ToastStore';

export async function resendVerificationEmail(): Promise<boolean> {
  const [failure, mailStatus] = await toResult(sendVerificationEmail());
  if (failure) return ToastStore.failure(failure, 'VerifyEmailModal.resend');
  return mailStatus === 'open'
    ? ToastStore.warn(mailMaybeSentText())
    : ToastStore.success('VerifyEmailModal.resend');
}
