import { PeopleIllustration } from '@/icons/PeopleIllustration';
import { similarGroupsPath } from '@/services/groups/similarGroupsPath';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { PostStore } from '../PostStore';

/** Tells somebody who was let in that others have paid for the last slot, and leads to groups like it. */
export function openPostAcceptedCompleteModal(): void {
  const { group } = PostStore;
  const findAnother = () => {
    ModalStore.success('standard');
    NavigationStore.stack(similarGroupsPath(group.post));
  };
  ModalStore.setStandard('PostAcceptedCompleteModal', {
    description: 'description.body',
    inject: { description: ['PostAcceptedCompleteModal.description.footer'] },
    image: <PeopleIllustration leading="joiner" />,
    align: 'start',
    closable: true,
    onPress: findAnother,
  });
}
