import { NotFoundIllustration } from '@/icons/NotFoundIllustration';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { Trans } from '@/lib/translation/Trans';
import { useIsPublic } from '../useIsPublic';
import { useSearchTexts } from './useSearchTexts';
import './SearchResultPlaceHolder.css';

/** Empty state of the search, with suggestions. */
export function SearchResultPlaceHolder() {
  const { t } = useSearchTexts();
  // Only logged-in users on phones see the tabs.
  const isWide = useIsWide();
  const hasTabs = !useIsPublic() && !isWide;
  const strong = { 1: <strong /> };
  return (
    <div className="SearchResultPlaceHolder">
      <NotFoundIllustration />
      <h2>{t('SearchResultPlaceHolder.noResult')}</h2>
      <p>{t('SearchResultPlaceHolder.tryAgain')}</p>
      {hasTabs && (
        <>
          <p>
            <Trans i18nKey="SearchResultPlaceHolder.searchGroup" components={strong} />
          </p>
          <p>
            <Trans i18nKey="SearchResultPlaceHolder.searchPerson" components={strong} />
          </p>
        </>
      )}
    </div>
  );
}
