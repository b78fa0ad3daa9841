import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { CrownIllustration } from '@/icons/CrownIllustration';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { type Currency, Money } from '@/lib/Money';
import { urlPath } from '@/lib/urls';
import type { LeaderboardRow } from '@/services/referral';
import { AppLink } from '@/ui/buttons/AppLink';
import './LeaderboardPodium.css';

type Leader = Pick<LeaderboardRow, 'userId' | 'name' | 'surname' | 'score' | 'urlImage' | 'rank'>;

const PLACES = 3;
const NAME_LENGTH = 8;

const emptyPlace = (rank: number): Leader => ({ userId: 0, name: '—', surname: '', score: 0, rank });

interface PodiumPlaceProps {
  user: Leader;
  currency: Currency;
  size?: number;
}

const PodiumPlace = observer(function PodiumPlace({ user, currency, size = 40 }: PodiumPlaceProps) {
  const { userId, name, score, urlImage, rank } = user;
  const picture = (
    <>
      <LazyAvatar src={urlImage} alt={fullNameOf(user)} />
      <span className="LeaderboardPodium--rank">{rank}</span>
    </>
  );
  const pictureProps = {
    className: 'LeaderboardPodium--picture',
    style: { '--size': `${size}px` } as CSSProperties,
  };
  return (
    <>
      {userId ? (
        <AppLink {...pictureProps} to={urlPath`/profile/${userId}`}>
          {picture}
        </AppLink>
      ) : (
        <span {...pictureProps}>{picture}</span>
      )}
      <b>{[...name].slice(0, NAME_LENGTH).join('')}</b>
      <span>{Money.toString({ value: score, currency })}</span>
    </>
  );
});

interface LeaderboardPodiumProps {
  users?: readonly Leader[];
  currency: Currency;
}

/** The top three users. Places without a user stay empty. */
export function LeaderboardPodium({ users = [], currency }: LeaderboardPodiumProps) {
  const topUsers = [...users].sort((a, b) => b.score - a.score).slice(0, PLACES);
  const places = Array.from({ length: PLACES }, (_, index) => topUsers[index] ?? emptyPlace(index + 1));
  return (
    <ol className="LeaderboardPodium">
      {places.map((user, index) => (
        <li key={user.userId || -index}>
          {index === 0 && <CrownIllustration />}
          <PodiumPlace user={user} currency={currency} size={index === 0 ? 60 : undefined} />
        </li>
      ))}
    </ol>
  );
}
