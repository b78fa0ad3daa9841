import { observer } from 'mobx-react-lite';
import { Translate } from '@/i18n/Translate';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { GiftIcon } from '@/icons/GiftIcon';
import { isMoneyLike, Money, type MoneyLike } from '@/lib/Money';
import './SignupPromoAlert.css';

const USUAL_AMOUNT = Money.of(2.5, 'EUR');

export default observer(function SignupPromoAlert({ amount }: { amount?: MoneyLike }) {
  const worth = isMoneyLike(amount) ? amount : USUAL_AMOUNT;
  return (
    <div className="SignupPromoAlert" role="status">
      <p>
        <Translate name="LoginOrSignup.Signup.promo_Alert" values={{ amount: Money.toString(worth) }} />
      </p>
      <GiftIcon />
      <span className="SignupPromoAlert--corner">
        <CheckmarkIcon />
      </span>
    </div>
  );
});
