import { observer } from 'mobx-react-lite';
import { InfoIcon } from '@/icons/InfoIcon';
import { PageHeader } from '@/kit/page/PageHeader';
import { BackButton } from '@/kit/page/topBar/BackButton';
import { address } from '@/lib/address';
import { NavigationStore } from '@/stores/NavigationStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { useGoBack } from '@/ui/page/useGoBack';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import './HeaderChat.css';

/** The top bar of a group's chat on phones, with the way to its people. */
export const HeaderChat = observer(function HeaderChat({ isDetails = false }: { isDetails?: boolean }) {
  const goBack = useGoBack(address`/post/${PostStore.id}` + (isDetails ? '/chat' : ''));
  return (
    <PageHeader className="HeaderChat">
      <BackButton onBack={goBack} />
      <h1 className="HeaderChat--title">
        <Text id={isDetails ? 'HeaderChat.detail' : 'HeaderChat.title'} />
        <span>{PostStore.post.title}</span>
      </h1>
      {!isDetails && (
        <IconButton
          name="HeaderChat.chatInfo"
          color="primary"
          onClick={() => NavigationStore.stack(address`/post/${PostStore.id}/chat/details`)}
        >
          <InfoIcon />
        </IconButton>
      )}
    </PageHeader>
  );
});
