import { useEffect } from 'react';
import { signOut } from '@/stores/auth/signOut';
import { NavigationStore } from '@/stores/NavigationStore';
import { useLinkQuery } from '@/stores/useLinkQuery';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

/**
 * Somebody who is signed in has opened the link to a new password. Signed out, they find the form at the same address;
 * the account may be another one, so nothing of this one stays.
 */
export default function ResetPasswordRedirection() {
  const link = useLinkQuery();
  const isComplete = Boolean(link.get('email') && link.get('token'));

  useEffect(() => {
    // Unlike `clearStorage`, this keeps the link's token, which the form needs.
    if (isComplete) void signOut();
    else NavigationStore.redirect('/');
  }, [isComplete]);

  return <TopProgressBar />;
}
