import { HourglassIcon } from '@/icons/HourglassIcon';
import { ModalStore } from '@/stores/ModalStore';
import { PostBanner } from './PostBanner';

export const PostRequestsBanner = ({ visible }: { visible: boolean }) =>
  visible &&
  ModalStore.has('postRequests') && (
    <PostBanner
      icon={<HourglassIcon />}
      title="PostRequestsBanner.title"
      button="PostRequestsBanner.button"
      onPress={() => ModalStore.pending('postRequests')}
    />
  );
