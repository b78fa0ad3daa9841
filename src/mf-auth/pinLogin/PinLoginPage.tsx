import { useEffect, useState } from 'react';
import { Navigate } from 'react-router';
import { isNative } from '@/device/platform';
import { PinLoginScreen } from './PinLoginScreen';
import { type LastUser, readLastUser } from './readLastUser';

/** Greets who used this phone last. A phone that remembers nobody leads to the log-in by e-mail. */
export function PinLoginPage() {
  const [user, setUser] = useState<LastUser | 'nobody'>();

  useEffect(() => {
    void readLastUser().then((found) => setUser(found ?? 'nobody'));
  }, []);

  if (!isNative()) return <Navigate to="/" replace />;
  if (user === 'nobody') return <Navigate to="/login" replace />;
  return user && <PinLoginScreen user={user} />;
}
