import { observer } from 'mobx-react-lite';
import type { ComponentPropsWithoutRef } from 'react';
import { Translate } from '@/i18n/Translate';
import { logoImage } from '@/icons/logoImage';
import { settings } from '@/services/settings';
import { TrackingStore } from '@/stores/TrackingStore';
import { RatingBlock } from './RatingBlock';
import './AnimatedBackground.css';

const dots = ['big', 'small', 'big top', 'big top v2', 'big top v3', 'small top'];

/** Panel about the app, next to the log-in and sign-up forms on wide screens. */
export const AnimatedBackground = observer(function AnimatedBackground(
  props: ComponentPropsWithoutRef<'aside'>,
) {
  return (
    <aside {...props}>
      <div className="AnimatedBackground">
        {dots.map((dot) => (
          <span key={dot} className={`dot ${dot}`} />
        ))}
        <div className="AnimatedBackground--column">
          <img src={logoImage} width={88} height={88} alt="Mivelo" />
          <h2>
            <Translate name="LoginOrSignup.Image.signup" />
          </h2>
          <p>
            <Translate name="LoginOrSignup.Image.description" />
          </p>
          {TrackingStore.referral.promoCode && (
            <dl className="AnimatedBackground--figures">
              <div>
                <dt>
                  <Translate name="LoginOrSignup.Image.bonus" />
                </dt>
                <dd>{settings.BONUSES_GIVEN}</dd>
              </div>
              <div>
                <dt>
                  <Translate name="LoginOrSignup.Image.moneyEarned" />
                </dt>
                <dd>{settings.MONEY_EARNED}</dd>
              </div>
            </dl>
          )}
        </div>
        <RatingBlock detailed />
      </div>
    </aside>
  );
});
