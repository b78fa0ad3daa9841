import { useEffect, useState } from 'react';
import { canGoBack } from '@/device/backHandlers';
import { Translate } from '@/i18n/Translate';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { isError } from '@/services/AppError';
import { verifyEmail } from '@/stores/auth/verification';
import { linkSecrets } from '@/stores/linkSecrets';
import { NavigationStore } from '@/stores/NavigationStore';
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
  /** Undefined until it has ended. */
  const [isVerified, setVerified] = useState<boolean>();
  const email = link.get('email');
  const secret = link.get('verify_token');

  useEffect(() => {
    void verify(email, secret).then((isGood) => {
      linkSecrets.forget();
      setVerified(isGood);
    });
  }, [email, secret]);

  // On a phone the link opens on top of what needs the address, such as choosing a PIN: that goes on.
  const isAwaited = isVerified && canGoBack();
  useEffect(() => {
    if (isAwaited) NavigationStore.navigator?.goBack();
  }, [isAwaited]);

  // The way back would use the link a second time.
  if (isVerified !== undefined && !isAwaited) return <RouterRedirect to="/" />;
  return (
    <main className="VerifyEmail">
      <TopProgressBar />
      <Translate name="VerifyEmail.message" />
    </main>
  );
}
