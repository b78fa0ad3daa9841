import { FlameIcon } from '@/icons/FlameIcon';
import { hasPlace } from '@/kit/page/places';
import { address } from '@/lib/address';
import type { SharingService } from '@/services/groups/catalogue';
import { NavigationStore } from '@/stores/NavigationStore';
import { FREE_MONTHS, openFreeMonths } from '@/stores/openFreeMonths';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import './PostCardCreateGroup.css';

/** Something that people look for. What no service is named after has no tag. */
export type Wanted = Pick<SharingService, 'id' | 'name'> & { tag?: string };

interface Props {
  service: Wanted;
  /** Who creates a group of it gets some months for free. */
  isFreeForYouActivable?: boolean | undefined;
}

/** How often a service is looked for rises with the year, for some faster than for others. */
const searchesOf = (id: number, month: number): number => 500 + Math.floor((50 * month * (id % 5)) / 3);

/** Invites to create a group where there are few. */
export function PostCardCreateGroup({ service: { id, name, tag }, isFreeForYouActivable }: Props) {
  const isForYou = Boolean(tag) && isFreeForYouActivable && hasPlace(FREE_MONTHS);
  const create = () => {
    if (isForYou) openFreeMonths(UserStore._f4uRedeemCount, tag);
    else NavigationStore.stack(tag ? address`/create/${tag}` : '/create');
  };
  const searches = searchesOf(id, new Date().getMonth());
  const minutes = Math.ceil(24_000 / searches);
  return (
    <article className="PostCardCreateGroup">
      <FlameIcon className="PostCardCreateGroup--flame" />
      {tag ? (
        <>
          <Text id="PostCardCreateGroup.line1" inject={[name, searches]} />
          <hr />
          {isForYou ? (
            <Text id="PostCardCreateGroup.line2f4u" inject={['PostCardCreateGroup.f4u']} />
          ) : (
            <Text id="PostCardCreateGroup.line2" inject={[minutes]} />
          )}
        </>
      ) : (
        // Nobody knows how often any word is looked for.
        <Text id="PostCardCreateGroup.unlisted" inject={[name]} />
      )}
      <Button title="PostCardCreateGroup.button" outline lower size="small" fullWidth onPress={create} />
    </article>
  );
}
