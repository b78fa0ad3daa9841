import { toResult } from '@/services/AppError';
import { unknownMailText } from '@/services/failureText';
import { sendVerificationEmail } from '@/services/phoneNumber';
import { ToastStore } from '../ToastStore';

export async function resendVerificationEmail(): Promise<boolean> {
  const [failure, mail] = await toResult(sendVerificationEmail());
  if (failure) return ToastStore.failure(failure, 'VerifyEmailModal.resend');
  return mail === 'open' ? ToastStore.warn(unknownMailText()) : ToastStore.success('VerifyEmailModal.resend');
}
