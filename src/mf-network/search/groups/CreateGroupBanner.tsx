import { CreateIcon } from '@/icons/CreateIcon';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { useSearchTexts } from '../useSearchTexts';
import './CreateGroupBanner.css';

const CREATE_ROUTE = '/create';

/** Suggests creating a group, below the search results. */
export function CreateGroupBanner() {
  const { t } = useSearchTexts();
  const navigateToUrl = useNavigateToUrl();
  if (!isRouteOpen(CREATE_ROUTE)) return null;
  return (
    <button type="button" className="CreateGroupBanner" onClick={() => navigateToUrl(CREATE_ROUTE)}>
      <span className="CreateGroupBanner--texts">
        <b>{t('CreateGroupBanner.title')}</b>
        {t('CreateGroupBanner.subtitle')}
      </span>
      <span className="CreateGroupBanner--icon">
        <CreateIcon />
      </span>
    </button>
  );
}
