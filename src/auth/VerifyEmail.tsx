import { useEffect } from 'react';
import { useSearchParams } from 'react-router';
import { Translate } from '@/i18n/Translate';
import { verifyEmail } from '@/shell/auth/verification';
import { NavigationStore } from '@/shell/NavigationStore';
import { ToastStore } from '@/shell/ToastStore';
import { TopProgressBar } from '@/ui/TopProgressBar';
import './VerifyEmail.css';

async function verify(email: string | null, secret: string | null): Promise<void> {
  if (!email || !secret) ToastStore.error('VerifyEmail.invalid');
  else if (await verifyEmail(email, secret)) ToastStore.success('VerifyEmail.success');
  else ToastStore.error('VerifyEmail.error');
  // The way back would use the link a second time.
  NavigationStore.redirect('/');
}

/** Where the link in the mail leads that confirms an e-mail address. */
export default function VerifyEmail() {
  const [link] = useSearchParams();
  const email = link.get('email');
  const secret = link.get('verify_token');

  useEffect(() => void verify(email, secret), [email, secret]);

  return (
    <main className="VerifyEmail">
      <TopProgressBar />
      <Translate name="VerifyEmail.message" />
    </main>
  );
}
