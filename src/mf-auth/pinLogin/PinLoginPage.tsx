import { useEffect, useState } from 'react';
import { isNative } from '@/device/platform';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { PinLoginScreen } from './PinLoginScreen';
import { type LastUser, readLastUser } from './readLastUser';

/** PIN login for the last user of this phone. Redirects to the email login if there is none. */
export default function PinLoginPage() {
  const [user, setUser] = useState<LastUser | 'nobody'>();

  useEffect(() => {
    void readLastUser().then((lastUser) => setUser(lastUser ?? 'nobody'));
  }, []);

  if (!isNative()) return <RouterRedirect to="/" />;
  if (user === 'nobody') return <RouterRedirect to="/login" />;
  return user && <PinLoginScreen user={user} />;
}
