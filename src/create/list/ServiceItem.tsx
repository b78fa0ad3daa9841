import { useLocation } from 'react-router';
import { CategoryIcon } from '@/icons/CategoryIcon';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { urlPath } from '@/lib/urls';
import type { SharingService } from '@/services/groups/catalogue';
import { creationRefusal } from '@/services/groups/creationRefusal';
import { dispatchPixel } from '@/services/pixel';
import { UserStore } from '@/stores/UserStore';
import { AppLink } from '@/ui/buttons/AppLink';
import { Tooltip } from '@/ui/overlays/Tooltip';
import { Text } from '@/ui/text/Text';

function choose() {
  dispatchPixel('click-app-create-group-button');
  // Removes the free months of another service.
  UserStore.clear();
}

/** Entry of a service. Disabled with the reason if the user can't create a group. */
export function ServiceItem(service: SharingService) {
  const { tag, name, canCreate, categories } = service;
  // Contains the `promo` parameter.
  const { search } = useLocation();
  const isCustom = tag === 'custom';
  const label = (
    <>
      <CategoryIcon variant={categories?.[0]} className="ServiceItem--icon" />
      <span className="ServiceItem--name">
        {isCustom ? <Text id="ServiceList.custom" /> : name}
        {isCustom && <Text id="ServiceList.customHint" className="ServiceItem--hint" />}
      </span>
    </>
  );
  if (canCreate !== false)
    return (
      <li className={`tutorial-create-${tag}`} data-custom={isCustom || undefined}>
        <AppLink to={urlPath`/create/${tag}` + search} className="ServiceItem" onPress={choose}>
          {label}
          <ChevronRightIcon />
        </AppLink>
      </li>
    );
  const isShared = creationRefusal(service, true) === 'DUPLICATE_SHARE';
  const reason = isShared ? 'ServiceList.unsubscribable' : 'ServiceList.closed';
  return (
    <li className="ServiceItem" data-disabled>
      {label}
      <Tooltip icon description={reason} inject={{ description: [name] }} />
    </li>
  );
}
