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

interface Props {
  /** Nothing where no service is known by what somebody looks for. */
  service?: Pick<SharingService, 'id' | 'name' | 'tag'> | undefined;
  /** Who creates a group of it gets some months for free. */
  canStartServiceFreeMonths?: boolean | undefined;
}

/** How often a service is looked for rises with the year, for some faster than for others. */
const searchesOf = (id: number, month: number): number => 500 + Math.floor((50 * month * (id % 5)) / 3);

/** Invites to create a group where there are few. */
export function PostCardCreateGroup({ service, canStartServiceFreeMonths }: Props) {
  const isForYou = service && canStartServiceFreeMonths && hasPlace(FREE_MONTHS);
  // What people make up themselves has no name that anybody would search for.
  const isNamed = service && service.tag !== 'custom';
  const create = () => {
    if (isForYou) openFreeMonths(UserStore.serviceFreeMonths, service.tag);
    else NavigationStore.stack(service ? address`/create/${service.tag}` : '/create');
  };
  const searches = searchesOf(service?.id ?? 0, new Date().getMonth());
  const minutes = Math.ceil(24_000 / searches);
  return (
    <article className="PostCardCreateGroup">
      <FlameIcon className="PostCardCreateGroup--flame" />
      {isNamed ? (
        <Text id="PostCardCreateGroup.line1" inject={[service.name, searches]} />
      ) : (
        <Text id="PostCardCreateGroup.unlisted" />
      )}
      {(isNamed || isForYou) && <hr />}
      {isForYou && <Text id="PostCardCreateGroup.line2f4u" inject={['PostCardCreateGroup.f4u']} />}
      {isNamed && !isForYou && <Text id="PostCardCreateGroup.line2" inject={[minutes]} />}
      <Button title="PostCardCreateGroup.button" outline lower size="small" fullWidth onPress={create} />
    </article>
  );
}
