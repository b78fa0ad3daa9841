import { observer } from 'mobx-react-lite';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { PageWrapper } from '@/kit/page/PageWrapper';
import { urlPath } from '@/lib/urls';
import { CategoryRows } from '../home/CategoryRows';
import { FirstRows } from '../home/FirstRows';
import { useHomeTexts } from '../home/useHomeTexts';
import { useNetworkStore } from '../NetworkStore';
import { LazyCarousel } from '../rows/LazyCarousel';
import { ServiceCarousel } from '../rows/ServiceCarousel';
import { ServiceCarouselSkeleton } from '../rows/ServiceCarouselSkeleton';
import { SharingCardListSkeleton } from '../rows/SharingCardListSkeleton';
import { useHeaderSearchInput } from '../search/useHeaderSearchInput';
import { useGroupActions } from '../useGroupActions';
import { TopPublicBar } from './TopPublicBar';
import '../home/NetworkHome.css';

const SORT_BY_TRUST = ['admin.trust'];
const SORT_BY_DATE = ['createdAt'];
const SUGGESTED_TAGS = ['netflix', 'spotify'];

function PublicHomeRows({ marketCountry }: { marketCountry: string }) {
  const { t } = useHomeTexts();
  const { openGroup, openAdmin } = useGroupActions();
  const rowProps = {
    marketCountry,
    apiUrl: '/carousel/publicSearch',
    sortDirection: 'desc',
    noPromo: true,
    onSharingCardClick: openGroup,
    onSharingCardAdminClick: openAdmin,
  } as const;
  const byTrust = { ...rowProps, sortBy: SORT_BY_TRUST };
  return (
    <>
      <ServiceCarousel
        api={urlPath`/carousel/publicGetServices?marketCountry=${marketCountry}`}
        noServiceLikes
      />
      <FirstRows>
        {(isFirst) => (
          <>
            <LazyCarousel
              {...byTrust}
              isFirst={isFirst}
              servicesTag={SUGGESTED_TAGS}
              title={t('carousel-can-like')}
            />
            <LazyCarousel
              {...rowProps}
              isFirst={isFirst}
              sortBy={SORT_BY_DATE}
              title={t('carousel-new-groups')}
            />
          </>
        )}
      </FirstRows>
      <CategoryRows {...byTrust} apiUrl="/carousel/publicByCategories" />
    </>
  );
}

export default observer(function PublicHome() {
  const { t } = useHomeTexts();
  const { marketCountry } = useNetworkStore();
  return (
    <PageWrapper
      isPublic
      activeTab="home"
      navigateToUrl={useNavigateToUrl()}
      headerChildren={<TopPublicBar />}
      FullTopAppBarProps={{
        searchProps: useHeaderSearchInput(),
        mobileProps: { title: t('home-title'), subtitle: t('home-subtitle'), showSearch: true },
      }}
    >
      <div className="NetworkHome">
        {marketCountry ? (
          <PublicHomeRows marketCountry={marketCountry} />
        ) : (
          <>
            <ServiceCarouselSkeleton />
            <SharingCardListSkeleton />
            <SharingCardListSkeleton />
          </>
        )}
      </div>
    </PageWrapper>
  );
});
