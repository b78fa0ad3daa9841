import { FlameIcon } from '@/icons/FlameIcon';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { openFreeMonths } from '@/stores/openFreeMonths';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import type { SuggestedService } from '../search/suggestedService';
import './PostCardCreateGroup.css';

interface PostCardCreateGroupProps {
  service: SuggestedService;
  /** The user gets free months for creating a group of this service. */
  canStartServiceFreeMonths?: boolean | undefined;
}

/** Plausible number of searches, derived from the service id and the month. */
const searchCountOf = (id: number, month: number): number => 500 + Math.floor((50 * month * (id % 5)) / 3);

export function PostCardCreateGroup({
  service: { id, name, tag },
  canStartServiceFreeMonths: hasFreeMonths,
}: PostCardCreateGroupProps) {
  const create = () => {
    if (hasFreeMonths) openFreeMonths(UserStore.serviceFreeMonths, tag);
    else NavigationStore.stack(tag ? urlPath`/create/${tag}` : '/create');
  };
  const searchCount = searchCountOf(id, new Date().getMonth());
  return (
    <article className="PostCardCreateGroup">
      <FlameIcon className="PostCardCreateGroup--flame" />
      <Text id="PostCardCreateGroup.line1" inject={[name, searchCount]} />
      <hr />
      {hasFreeMonths ? (
        <Text id="PostCardCreateGroup.line2f4u" inject={['PostCardCreateGroup.f4u']} />
      ) : (
        <Text id="PostCardCreateGroup.line2" inject={[Math.ceil(24_000 / searchCount)]} />
      )}
      <Button title="PostCardCreateGroup.button" outline lower size="small" fullWidth onPress={create} />
    </article>
  );
}
