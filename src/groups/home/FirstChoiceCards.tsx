import { useEffect } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { GroupsIcon } from '@/icons/GroupsIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { hasPlace } from '@/kit/page/places';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import './FirstChoiceCards.css';

const choices = {
  join: {
    choice: 'JOINER',
    step: 'joiner_first_button',
    place: '/home/full',
    icon: PersonAddIcon,
    color: 'red',
  },
  create: {
    choice: 'ADMIN',
    step: 'admin_first_button',
    place: '/create',
    icon: GroupsIcon,
    color: 'violet',
  },
} as const;

type Way = keyof typeof choices;

async function choose(way: Way): Promise<void> {
  const { choice, step, place } = choices[way];
  await UserStore.setFirstTime();
  void UserStore.updateFunnel(step);
  UserStore.set('fromOnboarding', true);
  UserStore.set('user.choice', choice);
  NavigationStore.root('auth');
  NavigationStore.stack(place);
}

function ChoiceCard({ way }: { way: Way }) {
  const { icon: Icon, color } = choices[way];
  const text = (part: 'Title' | 'Description' | 'Button'): TextKey => `OnBoarding.Share.${way}${part}`;
  return (
    <section className="ChoiceCard">
      <Icon className="ChoiceCard--icon" />
      <h2>
        <Text id={text('Title')} />
      </h2>
      <p>
        <Text id={text('Description')} />
      </p>
      <Button title={text('Button')} color={color} onPress={() => choose(way)} />
    </section>
  );
}

/** For who has no contacts with groups yet: what one can do here. */
export function FirstChoiceCards() {
  useEffect(() => {
    UserStore.updateOnBoarding('first_choice');
  }, []);
  const ways = (Object.keys(choices) as Way[]).filter((way) => hasPlace(choices[way].place));
  return (
    <div className="FirstChoiceCards">
      {ways.map((way) => (
        <ChoiceCard key={way} way={way} />
      ))}
    </div>
  );
}
