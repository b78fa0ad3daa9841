import { useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { useNavigateToUrl } from '../microFrontend/MicroFrontendContext';
import { FindYourFriendsBanner } from './FindYourFriendsBanner';
import { homeTexts } from './friendsTexts';
import './HomeFindYourFriendBanner.css';

/** Invitation to find friends, shown in a micro-frontend if the user's contacts have no groups. */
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
