import { FlatButton } from '@/kit/buttons/FlatButton';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { urlPath } from '@/lib/urls';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useGuestTexts } from '../useGuestTexts';

/** Opens the checkout. The host app asks guests to log in or sign up first. */
export function useJoin({ sharingPostId }: SharingPostHit): () => void {
  const navigateToUrl = useNavigateToUrl();
  return () => navigateToUrl(urlPath`/post/${sharingPostId}/fast-checkout`);
}

export function JoinButton({ post }: { post: SharingPostHit }) {
  const { t } = useGuestTexts();
  return (
    <FlatButton variant="contained" fullWidth onClick={useJoin(post)} className="SharingPreview--join">
      {t('SharingPreviewPanel.join')}
    </FlatButton>
  );
}
