import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CardSkeleton } from '@/kit/lists/CardSkeleton';
import { InfiniteList } from '@/kit/lists/InfiniteList';
import { Skeletons } from '@/kit/lists/Skeletons';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { address } from '@/lib/address';
import { AppLink } from '@/ui/buttons/AppLink';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { NetworkPostCard } from '../card/NetworkPostCard';
import { CARD_WIDTH } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { ProfileHeader } from './ProfileHeader';
import { ProfileRelationBox } from './ProfileRelationBox';
import { ProfileVerifiedInfo } from './ProfileVerifiedInfo';
import { type Profile, ProfileViewStore } from './ProfileViewStore';
import './PublicProfilePage.css';

/** So many groups tell what somebody shares. */
const SOME = 4;

const Groups = observer(function Groups({ profile: { id, name } }: { profile: Profile }) {
  useEffect(() => {
    FeedStore.openUser(id);
    void FeedStore.userPosts.refresh();
  }, [id]);
  const { userPosts, userPostsOwner } = FeedStore;
  const { data, isError, isSuccess, failure, getFirstPage } = userPosts;
  const isKnown = userPostsOwner === id && (isSuccess || data.length > 0);
  return (
    <section className="PublicProfilePage--groups">
      <header>
        <h3>
          <Text id="UserPost.header" inject={[name]} />
        </h3>
        {isKnown && data.length > SOME && (
          <AppLink to={address`/profile/${id}/posts`}>
            <Text id="Profile.postsShowAll" />
          </AppLink>
        )}
      </header>
      {isError && !isKnown && <ConnectionError failure={failure} onPress={getFirstPage} />}
      {!isError && !isKnown && <Skeletons of={CardSkeleton} count={SOME} />}
      {isKnown && (
        <InfiniteList
          columnWidth={CARD_WIDTH}
          data={data.slice(0, SOME)}
          renderItem={({ item: post }) => <NetworkPostCard key={post.details.id} post={post} />}
          renderEmpty={() => <Text id="Profile.noPosts" />}
        />
      )}
    </section>
  );
});

/** Who somebody is, how far they can be trusted, and what they share. */
const PublicProfilePage = observer(function PublicProfilePage({ id }: { id: string }) {
  useEffect(() => {
    void ProfileViewStore.getProfileFunc(id);
  }, [id]);

  const { status, failure } = ProfileViewStore;
  const profile = ProfileViewStore.of(id);
  if (!profile)
    return (
      <Screen
        isWaiting
        failure={status.profile === 'ERROR' && failure}
        onRetry={() => ProfileViewStore.getProfileFunc(id)}
      />
    );
  return (
    <Screen>
      <div className="PublicProfilePage">
        <ProfileHeader profile={profile} />
        <ProfileRelationBox profile={profile} />
        <ProfileVerifiedInfo profile={profile} />
        <Groups profile={profile} />
      </div>
    </Screen>
  );
});

export default PublicProfilePage;
