import { useState } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { PeopleIllustration } from '@/icons/PeopleIllustration';
import { hasPlace } from '@/kit/page/places';
import { laterSettings } from '@/services/laterSettings';
import { placeOfWay, type StartWay, startAs } from '@/stores/finishWelcome';
import { Button } from '../buttons/Button';
import { HelpLink } from '../fields/HelpLink';
import { Text } from '../text/Text';
import { GuideFilm } from './GuideFilm';
import './ChoiceCards.css';

interface Choice {
  title: TextKey;
  description: TextKey;
  button: TextKey;
  onPress?: () => void;
}

const looks = {
  join: { leading: 'joiner', color: 'red', outline: false },
  create: { leading: 'admin', color: 'violet', outline: true },
} as const;

function ChoiceCard({ way, title, description, button, onPress }: Choice & { way: StartWay }) {
  const { leading, ...look } = looks[way];
  const choose = () => {
    onPress?.();
    return startAs(way);
  };
  return (
    <section className="ChoiceCard">
      <PeopleIllustration leading={leading} />
      <h2>
        <Text id={title} />
      </h2>
      <p>
        <Text id={description} />
      </p>
      <Button title={button} {...look} lower fullWidth onPress={choose} />
    </section>
  );
}

/** The operator's film on both ways, if there is one. */
function FilmRow() {
  const [isPlaying, setPlaying] = useState(false);
  if (!laterSettings.GUIDE_VIDEO) return null;
  return (
    <div className="ChoiceCards--film">
      <HelpLink text="ChoiceCards.film" iconName="md-help-circle" onPressHelp={() => setPlaying(true)} />
      <GuideFilm open={isPlaying} title="ChoiceCards.film" onClose={() => setPlaying(false)} />
    </div>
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
      <FilmRow />
    </div>
  );
}
