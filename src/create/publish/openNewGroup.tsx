import { muteOptionalPrompts } from '@/device/promptQueue';
import { PostStore } from '@/groups/PostStore';
import { ChatIllustration } from '@/icons/ChatIllustration';
import { PeopleIllustration } from '@/icons/PeopleIllustration';
import { TrustIllustration } from '@/icons/TrustIllustration';
import { urlPath } from '@/lib/urls';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { showMessageSteps } from '@/stores/showMessageSteps';
import { CreateStore } from '../CreateStore';

/** Opens a page of the new group. Back navigation skips the form. */
export function openNewGroup(groupId: number, page = ''): void {
  const path = urlPath`/post/${groupId}`;
  CreateStore.set('isDone', true);
  muteOptionalPrompts(path);
  NavigationStore.root('auth');
  NavigationStore.topTab(path + page);
}

const images = [
  <PeopleIllustration key="created" />,
  <ChatIllustration key="reply" />,
  <TrustIllustration key="manage" />,
];

/** Explains the next steps to the owner. Custom groups have to be approved first. */
export const showGroupCreated = (groupId: number, isCustom: boolean): void =>
  showMessageSteps('PostCreatedModal', {
    images,
    describe: (step) => (isCustom && step === 0 ? { description: 'toApprove' } : {}),
    onEnd() {
      if (AppShellStore.desktop) NavigationStore.stack(urlPath`/post/${groupId}`);
      if (PostStore.id === groupId) PostStore.goToChat();
    },
  });
