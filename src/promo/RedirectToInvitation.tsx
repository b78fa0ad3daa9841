import { useEffect } from 'react';
import { address } from '@/lib/address';
import { settings } from '@/services/settings';
import { openExternal } from '@/stores/openExternal';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

interface Props {
  inviteId: string;
  sourceSystem: string;
}

/** Opens a short invitation link. The promotion service redirects to the group. */
export function RedirectToInvitation({ inviteId, sourceSystem }: Props) {
  useEffect(() => {
    openExternal(settings.RETENTION + address`redirectToFreeSharingPost/${inviteId}/${sourceSystem}`);
  }, [inviteId, sourceSystem]);
  return <TopProgressBar />;
}
