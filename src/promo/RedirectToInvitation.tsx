import { useEffect } from 'react';
import { address } from '@/lib/address';
import { settings } from '@/services/settings';
import { openExternal } from '@/stores/openExternal';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

interface Props {
  inviteId: string;
  sourceSystem: string;
}

/** A short invitation link: the promotions service knows which group it opens. */
export function RedirectToInvitation({ inviteId, sourceSystem }: Props) {
  useEffect(() => {
    openExternal(settings.RETENTION + address`redirectToFreeSharingPost/${inviteId}/${sourceSystem}`);
  }, [inviteId, sourceSystem]);
  return <TopProgressBar />;
}
