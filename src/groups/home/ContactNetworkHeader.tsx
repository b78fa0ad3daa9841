import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { SelectField } from '@/kit/fields/SelectField';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Text } from '@/ui/text/Text';
import { FeedStore } from '../FeedStore';
import './ContactNetworkHeader.css';

/**
 * The user's profile and a form to create a group, above the groups of the contacts. Only on wide screens.
 */
export const ContactNetworkHeader = observer(function ContactNetworkHeader() {
  const isWide = useIsWide();
  const [tag, setTag] = useState('');
  if (!isWide || FeedStore.feed.length === 0 || !isRouteOpen('/create')) return null;

  const { id, image, trust } = UserStore.user;
  const services = FeedStore._servicesForNetwork.filter(({ canCreate }) => canCreate);
  const create = () =>
    tag
      ? NavigationStore.stack(urlPath`/create/${tag}`)
      : ToastStore.error('ContactNetwork.Header.serviceSelection');

  return (
    <header className="ContactNetworkHeader">
      <div className="ContactNetworkHeader--user">
        <ProfileAvatar id={id ?? undefined} image={image} size={100} />
        <div>
          <b>{fullNameOf(UserStore.user)}</b>
          <Text id="ContactNetwork.Header.trust" inject={[`${Math.min(trust ?? 0, 100)}%`]} />
        </div>
      </div>
      <div className="ContactNetworkHeader--create">
        <h2>
          <Translate name="ContactNetwork.Header.title" />
        </h2>
        <SelectField
          labelTitle={<Translate name="ContactNetwork.Header.servicePlaceholder" />}
          value={tag}
          items={services.map((service) => ({
            value: service.tag,
            label: service.tag === 'custom' ? LanguageStore.get('ServiceNetwork.custom') : service.name,
          }))}
          onChange={({ target }) => setTag(target.value)}
        />
        <Button title="ContactNetwork.Header.button" color="red" onPress={create} />
      </div>
    </header>
  );
});
