import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { CardSkeleton } from '@/kit/lists/CardSkeleton';
import { InfiniteList } from '@/kit/lists/InfiniteList';
import { Skeletons } from '@/kit/lists/Skeletons';
import { urlPath } from '@/lib/urls';
import { AppLink } from '@/ui/buttons/AppLink';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { NetworkPostCard } from '../card/NetworkPostCard';
import { CARD_WIDTH } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { MissingProfile } from './MissingProfile';
import { ProfileHeader } from './ProfileHeader';
import { ProfileRelationBox } from './ProfileRelationBox';
import { ProfileVerifiedInfo } from './ProfileVerifiedInfo';
import { type Profile, ProfileViewStore } from './ProfileViewStore';
import './PublicProfilePage.css';

const PREVIEW_COUNT = 4;

const Groups = observer(function Groups({ profile: { id, name } }: { profile: Profile }) {
  useEffect(() => {
    FeedStore.openUser(id);
    // Reload the list if it was loaded before. Otherwise, it loads when it is scrolled into view.
    if (!FeedStore.userPosts.isIdle) void FeedStore.userPosts.refresh();
  }, [id]);
  useOnPageFocus(() => FeedStore.userPosts.renew());
  const { userPosts, userPostsOwner } = FeedStore;
  const isLoaded = userPostsOwner === id && (userPosts.isSuccess || userPosts.length > 0);
  const posts = isLoaded ? userPosts.data : [];
  return (
    <section className="PublicProfilePage--groups">
      <header>
        <h3>{name && <Text id="UserPost.header" inject={[name]} />}</h3>
        {posts.length > PREVIEW_COUNT && (
          <AppLink to={urlPath`/profile/${id}/posts`}>
            <Text id="Profile.postsShowAll" />
          </AppLink>
        )}
      </header>
      <InfiniteList
        columnWidth={CARD_WIDTH}
        data={posts.slice(0, PREVIEW_COUNT)}
        renderItem={({ item: post }) => <NetworkPostCard key={post.details.id} post={post} />}
        onEndReached={isLoaded ? undefined : () => FeedStore.userPosts.getFirstPage()}
        fallback={<Skeletons of={CardSkeleton} count={PREVIEW_COUNT} />}
        renderEmpty={() => <Text id="Profile.noPosts" />}
      />
    </section>
  );
});

const PublicProfilePage = observer(function PublicProfilePage({ id }: { id: string }) {
  useEffect(() => {
    void ProfileViewStore.getProfileFunc(id);
  }, [id]);
  useOnPageFocus(() => ProfileViewStore.getProfileFunc(id));

  const profile = ProfileViewStore.of(id);
  if (!profile) return <MissingProfile id={id} />;
  return (
    <Screen>
      <div className="PublicProfilePage">
        <ProfileHeader profile={profile} />
        <ProfileRelationBox profile={profile} />
        <ProfileVerifiedInfo profile={profile} />
        {!profile.profileHidden && <Groups profile={profile} />}
      </div>
    </Screen>
  );
});

export default PublicProfilePage;
