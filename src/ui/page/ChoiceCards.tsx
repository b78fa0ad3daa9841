import type { TextKey } from '@/i18n/Texts';
import { GroupsIcon } from '@/icons/GroupsIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { hasPlace } from '@/kit/page/places';
import { placeOfWay, type StartWay, startAs } from '@/stores/finishWelcome';
import { Button } from '../buttons/Button';
import { Text } from '../text/Text';
import './ChoiceCards.css';

interface Choice {
  title: TextKey;
  description: TextKey;
  button: TextKey;
  onPress?: () => void;
}

const looks = {
  join: { icon: PersonAddIcon, color: 'red' },
  create: { icon: GroupsIcon, color: 'violet' },
} as const;

function ChoiceCard({ way, title, description, button, onPress }: Choice & { way: StartWay }) {
  const { icon: Icon, color } = looks[way];
  const choose = () => {
    onPress?.();
    return startAs(way);
  };
  return (
    <section className="ChoiceCard">
      <Icon className="ChoiceCard--icon" />
      <h2>
        <Text id={title} />
      </h2>
      <p>
        <Text id={description} />
      </p>
      <Button title={button} color={color} lower onPress={choose} />
    </section>
  );
}

/** What somebody new can begin with. */
export function ChoiceCards({ choices }: { choices: Record<StartWay, Choice> }) {
  const ways = (['join', 'create'] as const).filter((way) => hasPlace(placeOfWay(way)));
  return (
    <div className="ChoiceCards">
      {ways.map((way) => (
        <ChoiceCard key={way} way={way} {...choices[way]} />
      ))}
    </div>
  );
}
