import { useState } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { PeopleIllustration } from '@/icons/PeopleIllustration';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { type StartOption, startAs, startRouteOf } from '@/stores/finishWelcome';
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
  /** URL of an optional video about this choice. */
  film?: string;
}

const optionStyles = {
  join: { leading: 'joiner', color: 'red', outline: false },
  create: { leading: 'admin', color: 'violet', outline: true },
} as const;

function ChoiceCard({ option, title, description, button, onPress, film }: Choice & { option: StartOption }) {
  const { leading: frontPerson, ...buttonProps } = optionStyles[option];
  const choose = () => {
    onPress?.();
    return startAs(option);
  };
  return (
    <section className="ChoiceCard">
      <PeopleIllustration leading={frontPerson} />
      <h2>
        <Text id={title} />
      </h2>
      <p>
        <Text id={description} />
      </p>
      <Button title={button} {...buttonProps} lower fullWidth onPress={choose} />
      {film && <FilmRow film={film} />}
    </section>
  );
}

function FilmRow({ film }: { film: string }) {
  const [isPlaying, setPlaying] = useState(false);
  return (
    <div className="ChoiceCard--film">
      <HelpLink text="ChoiceCards.film" iconName="md-help-circle" onPressHelp={() => setPlaying(true)} />
      <GuideFilm film={film} open={isPlaying} title="ChoiceCards.film" onClose={() => setPlaying(false)} />
    </div>
  );
}

/** First steps for new users: join a group or create one. */
export function ChoiceCards({ choices }: { choices: Record<StartOption, Choice> }) {
  const options = (['join', 'create'] as const).filter((option) => isRouteOpen(startRouteOf(option)));
  return (
    <div className="ChoiceCards">
      {options.map((option) => (
        <ChoiceCard key={option} option={option} {...choices[option]} />
      ))}
    </div>
  );
}
