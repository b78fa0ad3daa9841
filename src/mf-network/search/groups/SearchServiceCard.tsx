import { CategoryIcon } from '@/icons/CategoryIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { useParameters } from '@/kit/hooks/useParameters';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { urlPath } from '@/lib/urls';
import type { SharingService } from '@/services/groups/catalogue';
import { useIsPublic } from '../../useIsPublic';
import { useServiceName } from '../../useServiceName';
import { useSearchTexts } from '../useSearchTexts';
import './SearchServiceCard.css';

export function SearchServiceCard({ name, tag, categories }: SharingService) {
  const { t } = useSearchTexts();
  const nameOf = useServiceName();
  const navigateToUrl = useNavigateToUrl();
  // Guests are asked to log in before they can open the rules.
  const isPublic = useIsPublic();
  const { setParameters } = useParameters();
  const category = categories?.[0] ?? '';
  const key = `ServiceCategoryDescription.${category}`;
  // `t` returns the key if there is no such text.
  const description = t(key as 'ServiceCategoryDescription.music');
  const rulesPath = urlPath`/rules/${tag}`;
  return (
    <span className="SearchServiceCard">
      <span className="SearchServiceCard--icon">
        <CategoryIcon variant={category} />
      </span>
      <span className="SearchServiceCard--texts">
        <b>{nameOf(name)}</b>
        {description !== key && <small>{description}</small>}
      </span>
      {isRouteOpen(rulesPath) && (
        <MvIconButton
          variant="outlined"
          color="primary"
          className="SearchServiceCard--rules"
          aria-label={t('SearchServiceCard.rules')}
          onClick={() => (isPublic ? setParameters({ action: rulesPath }) : navigateToUrl(rulesPath))}
        >
          ?
        </MvIconButton>
      )}
    </span>
  );
}
