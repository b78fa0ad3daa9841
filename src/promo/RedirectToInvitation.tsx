import { useEffect } from 'react';
import { address } from '@/lib/address';
import { settings } from '@/services/settings';
import { leaveApp } from '@/stores/leaveApp';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

interface Props {
  inviteId: string;
  sourceSystem: string;
}

/** A short invitation link: the promotions service knows which group it opens. */
export function RedirectToInvitation({ inviteId, sourceSystem }: Props) {
  useEffect(() => {
    leaveApp(settings.RETENTION + address`redirectToFreeSharingPost/${inviteId}/${sourceSystem}`);
  }, [inviteId, sourceSystem]);
  return <TopProgressBar />;
}
