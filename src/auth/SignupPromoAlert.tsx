import { observer } from 'mobx-react-lite';
import { Translate } from '@/i18n/Translate';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { GiftIcon } from '@/icons/GiftIcon';
import { isMoneyLike, Money, type MoneyLike } from '@/lib/Money';
import './SignupPromoAlert.css';

const DEFAULT_AMOUNT = Money.of(2.5, 'EUR');

export default observer(function SignupPromoAlert({ amount }: { amount?: MoneyLike }) {
  const discount = isMoneyLike(amount) ? amount : DEFAULT_AMOUNT;
  return (
    <div className="SignupPromoAlert" role="status">
      <p>
        <Translate name="LoginOrSignup.Signup.promo_Alert" values={{ amount: Money.toString(discount) }} />
      </p>
      <GiftIcon />
      <span className="SignupPromoAlert--corner">
        <CheckmarkIcon />
      </span>
    </div>
  );
});
