import { useEffect } from 'react';
import { signOut } from '@/stores/auth/signOut';
import { NavigationStore } from '@/stores/NavigationStore';
import { useLinkQuery } from '@/stores/useLinkQuery';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

/**
 * Handles the reset link for signed-in users: signs them out, after which the same address shows the form.
 * The link may belong to another account.
 */
export default function ResetPasswordRedirection() {
  const linkQuery = useLinkQuery();
  const isComplete = Boolean(linkQuery.get('email') && linkQuery.get('token'));

  useEffect(() => {
    // Unlike `clearStorage`, this keeps the link's token, which the form needs.
    if (isComplete) void signOut();
    else NavigationStore.redirect('/');
  }, [isComplete]);

  return <TopProgressBar />;
}
