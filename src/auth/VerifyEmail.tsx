import { useEffect, useState } from 'react';
import { Translate } from '@/i18n/Translate';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { isError } from '@/services/AppError';
import { verifyEmail } from '@/stores/auth/verification';
import { linkSecrets } from '@/stores/linkSecrets';
import { ToastStore } from '@/stores/ToastStore';
import { useLinkQuery } from '@/stores/useLinkQuery';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import './VerifyEmail.css';

async function verify(email: string | null, secret: string | null): Promise<boolean> {
  if (!email || !secret) return ToastStore.error('VerifyEmail.invalid');
  const reply = await verifyEmail(email, secret);
  return isError(reply)
    ? ToastStore.failure(reply, 'VerifyEmail.error')
    : ToastStore.success('VerifyEmail.success');
}

/** Where the link in the mail leads that confirms an e-mail address. */
export default function VerifyEmail() {
  const link = useLinkQuery();
  const [isDone, setDone] = useState(false);
  const email = link.get('email');
  const secret = link.get('verify_token');

  useEffect(() => {
    void verify(email, secret).then(() => {
      linkSecrets.forget();
      setDone(true);
    });
  }, [email, secret]);

  // The way back would use the link a second time.
  if (isDone) return <RouterRedirect to="/" />;
  return (
    <main className="VerifyEmail">
      <TopProgressBar />
      <Translate name="VerifyEmail.message" />
    </main>
  );
}
