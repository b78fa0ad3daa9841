import { observer } from 'mobx-react-lite';
import { Translate } from '@/i18n/Translate';
import { StarIcon } from '@/icons/StarIcon';
import { locale } from '@/lib/locale';
import { settings } from '@/services/settings';
import './RatingBlock.css';

const FIVE = [1, 2, 3, 4, 5];

export const RatingBlock = observer(function RatingBlock({ detailed = false }: { detailed?: boolean }) {
  return (
    <div className="RatingBlock">
      <span>
        <Translate name="LoginOrSignup.Login.appValuation" />
      </span>
      {detailed ? (
        <span>
          <span className="RatingBlock--stars">
            {FIVE.map((star) => (
              <StarIcon key={star} />
            ))}
          </span>
          {settings.REVIEWS} <Translate name="LoginOrSignup.Image.trustPilotReview" />
        </span>
      ) : (
        <span>
          <Translate
            name="LoginOrSignup.Login.ratingText"
            values={{ value: settings.RATING.replace('.', locale.decimalSeparator), maxValue: 5 }}
          />
        </span>
      )}
      <span className="RatingBlock--service">
        <StarIcon />
        <strong>Trustpilot</strong>
      </span>
    </div>
  );
});
