import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { PostStore } from '../PostStore';
import { ExperienceInsidePage } from './ExperienceInsidePage';
import { ExperienceJoinerPage } from './ExperienceJoinerPage';
import { ExperienceOwnerPage } from './ExperienceOwnerPage';
import { ExperiencePage } from './ExperiencePage';
import { ExperiencePendingPage } from './ExperiencePendingPage';

const views: { [Status in MembershipStatus]?: ComponentType } = {
  visitor: ExperiencePage,
  pending: ExperiencePendingPage,
  inside: ExperienceInsidePage,
  request_submitted: ExperienceInsidePage,
  joiner: ExperienceJoinerPage,
  owner: ExperienceOwnerPage,
};

/** Page of an experience (lessons or an outing), by the user's membership status. */
const ExperienceView = observer(function ExperienceView() {
  const View = views[PostStore.userStatus || 'visitor'];
  return View && <View />;
});

export default ExperienceView;
