import { observer } from 'mobx-react-lite';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { PageWrapper } from '@/kit/page/PageWrapper';
import { address } from '@/lib/address';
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

const TRUSTED = ['admin.trust'];
const NEWEST = ['createdAt'];
const FAVOURITES = ['netflix', 'spotify'];

function GroupsOf({ marketCountry }: { marketCountry: string }) {
  const { t } = useHomeTexts();
  const { openGroup, openAdmin } = useGroupActions();
  const row = {
    marketCountry,
    apiUrl: '/carousel/publicSearch',
    sortDirection: 'desc',
    noPromo: true,
    onSharingCardClick: openGroup,
    onSharingCardAdminClick: openAdmin,
  } as const;
  const byTrust = { ...row, sortBy: TRUSTED };
  return (
    <>
      <ServiceCarousel
        api={address`/carousel/publicGetServices?marketCountry=${marketCountry}`}
        noServiceLikes
      />
      <FirstRows>
        {(isFirst) => (
          <>
            <LazyCarousel
              {...byTrust}
              isFirst={isFirst}
              servicesTag={FAVOURITES}
              title={t('carousel-can-like')}
            />
            <LazyCarousel {...row} isFirst={isFirst} sortBy={NEWEST} title={t('carousel-new-groups')} />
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
          <GroupsOf marketCountry={marketCountry} />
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
