import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Slot } from '@/kit/page/Slot';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { MissingProfile } from './MissingProfile';
import { ProfileHeader } from './ProfileHeader';
import { ProfileViewStore } from './ProfileViewStore';

const ProfilePostsPage = observer(function ProfilePostsPage({ id }: { id: string }) {
  useEffect(() => {
    void ProfileViewStore.getProfileFunc(id);
  }, [id]);

  const profile = ProfileViewStore.of(id);
  useEffect(() => {
    if (profile) FeedStore.openUser(profile.id);
  }, [profile]);

  if (!profile) return <MissingProfile id={id} wide />;
  return (
    <Screen wide>
      <ProfileHeader
        profile={profile}
        customBody={
          <h2>
            <Text id="UserPost.header" inject={[fullNameOf(profile)]} />
          </h2>
        }
      />
      {FeedStore.userPostsOwner === profile.id && (
        <PostList
          pager={FeedStore.userPosts}
          advert={<Slot name="feed" />}
          renderEmpty={() => <Text id="Profile.noPosts" />}
        />
      )}
    </Screen>
  );
});

export default ProfilePostsPage;
