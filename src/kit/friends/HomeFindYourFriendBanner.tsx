import { useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { useNavigateToUrl } from '../microFrontend/MicroFrontendContext';
import { FindYourFriendsBanner } from './FindYourFriendsBanner';
import { homeTexts } from './friendsTexts';
import './HomeFindYourFriendBanner.css';

/** Empty state of the contacts' groups in a micro-frontend. */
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
