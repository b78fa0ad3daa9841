import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Screen } from '@/ui/page/Screen';
import { MissingGroup } from './MissingGroup';
import { useOpenGroup } from './useOpenGroup';

/** Loads the group of an address, and shows the page once `PostStore` holds it. */
export const GroupOfAddress = observer(function GroupOfAddress({
  id,
  show,
}: {
  id: string;
  show: () => ReactNode;
}) {
  const { isThere, failure, retry } = useOpenGroup(id);
  if (Object(failure).status === 404) return <MissingGroup />;
  return isThere ? show() : <Screen wide isWaiting failure={failure} onRetry={retry} />;
});
