import { useEffect, useState } from 'react';
import { isNative } from '@/device/platform';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { PinLoginScreen } from './PinLoginScreen';
import { type LastUser, readLastUser } from './readLastUser';

/** Greets who used this phone last. Where it remembers nobody, the log-in by e-mail comes. */
export default function PinLoginPage() {
  const [user, setUser] = useState<LastUser | 'nobody'>();

  useEffect(() => {
    void readLastUser().then((found) => setUser(found ?? 'nobody'));
  }, []);

  if (!isNative()) return <RouterRedirect to="/" />;
  if (user === 'nobody') return <RouterRedirect to="/login" />;
  return user && <PinLoginScreen user={user} />;
}
