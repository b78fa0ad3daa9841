import { PeopleIllustration } from '@/icons/PeopleIllustration';
import { similarGroupsPath } from '@/services/groups/similarGroupsPath';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { PostStore } from '../PostStore';

/** Tells an accepted user that others have taken the last slot, and links to similar groups. */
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
