import { HourglassIcon } from '@/icons/HourglassIcon';
import { ModalStore } from '@/stores/ModalStore';
import { PostBanner } from './PostBanner';

/** Tells the owner that there are requests to join. */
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
