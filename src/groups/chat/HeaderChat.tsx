import { observer } from 'mobx-react-lite';
import { InfoIcon } from '@/icons/InfoIcon';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { GroupBar } from '../page/GroupBar';
import './HeaderChat.css';

export const HeaderChat = observer(function HeaderChat({ isDetails = false }: { isDetails?: boolean }) {
  const parentPath = urlPath`/post/${PostStore.id}` + (isDetails ? '/chat' : '');
  return (
    <GroupBar above={parentPath}>
      <h1 className="HeaderChat">
        <Text id={isDetails ? 'HeaderChat.detail' : 'HeaderChat.title'} />
        <span>{PostStore.post.title}</span>
      </h1>
      {!isDetails && (
        <IconButton
          name="HeaderChat.chatInfo"
          color="primary"
          onClick={() => NavigationStore.stack(urlPath`/post/${PostStore.id}/chat/details`)}
        >
          <InfoIcon />
        </IconButton>
      )}
    </GroupBar>
  );
});
