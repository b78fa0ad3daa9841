import { useUserResponse } from '@/kit/data/userHooks';
import { InfiniteList } from '@/kit/lists/InfiniteList';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { useScreenParams } from '@/kit/microFrontend/ScreenParams';
import { PageColumn } from '@/kit/page/PageColumn';
import { PageWrapper } from '@/kit/page/PageWrapper';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { useGoBack } from '@/kit/page/useGoBack';
import { fullNameOf } from '@/kit/people/fullNameOf';
import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import { urlPath } from '@/lib/urls';
import { failureKind } from '@/services/AppError';
import { readPosts } from '@/services/groups/readPosts';
import { CardSkeletons } from '../cards/CardSkeletons';
import { CARD_WIDTH } from '../cards/InfiniteCardGrid';
import { NoGroups } from '../cards/NoGroups';
import { SharingCardChooser } from '../cards/SharingCardChooser';
import { useNetworkPages } from '../data/useNetworkPages';
import { useRatings } from '../data/useRatings';
import { useOpenInfoPanel } from '../people/infoPanelState';
import { useHeaderSearchInput } from '../search/useHeaderSearchInput';
import type en from '../texts/posts/en';
import { toHit, type UserPost } from './UserPost';

const usePostsTexts: () => TypedTexts<typeof en> = useTranslation;

const PAGE_SIZE = 16;

/** Groups of a person. Full groups look and open like all others. */
function UserPostsList({ id }: { id: number }) {
  const { t } = usePostsTexts();
  const navigateToUrl = useNavigateToUrl();
  const openInfoPanel = useOpenInfoPanel();
  const posts = useNetworkPages<UserPost>(urlPath`/getUserActivePosts?userId=${id}`, PAGE_SIZE, {
    read: readPosts,
  });
  const ratingsOf = useRatings(posts.data);
  return (
    <InfiniteList
      {...posts}
      columnWidth={CARD_WIDTH}
      fallback={<CardSkeletons />}
      renderItem={({ item }) => (
        <SharingCardChooser
          key={item.details.id}
          post={toHit(item, ratingsOf(item))}
          noOpacity
          onClickPost={({ sharingPostId }) => navigateToUrl(urlPath`/post/${sharingPostId}`)}
          onClickPostAdmin={({ sharingPostId, admin }) =>
            openInfoPanel({ userId: admin.userId, sharingPostId, trust: admin.trust })
          }
        />
      )}
      renderEmpty={() => <NoGroups>{t('UserPost.noResult')}</NoGroups>}
    />
  );
}

function UserPosts({ id }: { id: number }) {
  const { t } = usePostsTexts();
  const goBack = useGoBack();
  // The list doesn't wait for the person's name.
  const { data: user, error } = useUserResponse(id, { suspense: false });
  const isGone = Boolean(error) && failureKind(error) === 'refused';
  const title = user && t('UserPost.header', { fullName: fullNameOf(user) });
  return (
    <PageWrapper
      activeTab="home"
      navigateToUrl={useNavigateToUrl()}
      FullTopAppBarProps={{ searchProps: useHeaderSearchInput(), mobileProps: { title, onBack: goBack } }}
    >
      <PageColumn wide title={title} onBack={goBack}>
        {isGone ? <NoGroups>{t('UserPost.gone')}</NoGroups> : <UserPostsList id={id} />}
      </PageColumn>
    </PageWrapper>
  );
}

export default function UserPostsPage() {
  const { id = '' } = useScreenParams();
  return /^\d{1,15}$/.test(id) ? <UserPosts key={id} id={Number(id)} /> : <RouterRedirect to="/" />;
}
