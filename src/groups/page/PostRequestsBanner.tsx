import { HourglassIcon } from '@/icons/HourglassIcon';
import { ModalStore } from '@/stores/ModalStore';
import { PostBanner } from './PostBanner';

/** Tells an owner that people wait to be let in. */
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
