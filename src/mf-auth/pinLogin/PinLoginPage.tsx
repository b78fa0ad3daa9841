import { useEffect, useState } from 'react';
import { Navigate } from 'react-router';
import { isNative } from '@/device/platform';
import { PinLoginScreen } from './PinLoginScreen';
import { type LastUser, readLastUser } from './readLastUser';

/** Greets who registered this phone. Where that was not who used it last, the log-in by e-mail comes. */
export default function PinLoginPage() {
  const [user, setUser] = useState<LastUser | 'nobody'>();

  useEffect(() => {
    void readLastUser().then((found) => setUser(found ?? 'nobody'));
  }, []);

  if (!isNative()) return <Navigate to="/" replace />;
  if (user === 'nobody') return <Navigate to="/login" replace />;
  return user && <PinLoginScreen user={user} />;
}
