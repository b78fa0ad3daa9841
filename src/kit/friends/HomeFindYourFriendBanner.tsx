import { useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { useNavigateToUrl } from '../microFrontend/MicroFrontendContext';
import { FindYourFriendsBanner } from './FindYourFriendsBanner';
import { homeTexts } from './friendsTexts';
import './HomeFindYourFriendBanner.css';

/** In a micro-frontend: stands where the groups of one's contacts would, while there are none. */
export function HomeFindYourFriendBanner() {
  const navigateToUrl = useNavigateToUrl();
  const { t } = useNamespacedTranslation('HomeFindYourFriendBanner', homeTexts);
  return (
    <section className="HomeFindYourFriendBanner">
      <h2>{t('title')}</h2>
      <p>{t('subtitle')}</p>
      <FindYourFriendsBanner onClick={() => navigateToUrl('/social')} />
    </section>
  );
}
