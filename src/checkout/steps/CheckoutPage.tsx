import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { PostStore } from '@/groups/PostStore';
import type { TextKey } from '@/i18n/Texts';
import { useSharePrice } from '@/kit/data/useSharePrice';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { useMovedRowGuard } from '@/kit/overlays/useMovedRowGuard';
import { Slot } from '@/kit/page/Slot';
import type { Money } from '@/lib/Money';
import type { PostDetails } from '@/services/groups/Group';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { CheckoutStore } from '../CheckoutStore';
import { CheckoutPostCard } from './CheckoutPostCard';
import { PostCheckoutFooter } from './PostCheckoutFooter';
import { useIsPressed, useValueAtPress } from './useValueAtPress';
import './CheckoutPage.css';

interface CheckoutPageProps {
  step: typeof PostStore.step;
  title: TextKey;
  /** Submits the step. With `isPaying`, the button shows the amount. */
  button: Pick<ButtonProps, 'title' | 'entries' | 'validators'> & {
    isPaying?: boolean;
    onPress: (total: Money) => unknown;
  };
  /** Shows a loading bar instead of the page. */
  isLoading?: boolean;
  failure?: unknown;
  onRetry?: () => unknown;
  children: ReactNode;
}

export const CheckoutPage = observer(function CheckoutPage(props: CheckoutPageProps) {
  const { step, title, button, children, ...screenProps } = props;
  const isWide = useIsWide();
  const { promoTokens, isRenew } = PostStore;
  const post = PostStore.post as PostDetails;
  // Frozen during the payment, as the price of the next period may differ.
  const price = useValueAtPress(useSharePrice(post, promoTokens ?? [], isRenew));
  const isPressed = useIsPressed();

  useEffect(() => PostStore.set('step', step), [step]);

  const { isPaying, onPress, ...buttonProps } = button;
  const charge = isPaying ? price.total.toString() : '';
  // A press that was meant for the former button must not pay.
  const guard = useMovedRowGuard(charge);

  const buttonElement = (
    <Button
      {...buttonProps}
      ref={isPaying ? guard : undefined}
      {...(isPaying && { title: 'PostPayment.buttonPay', inject: [charge] })}
      onPress={() => onPress(price.total)}
      color="red"
      icon={isPaying ? 'md-lock' : undefined}
      store={PostStore}
      busy={isPressed}
    />
  );
  return (
    <Screen
      title={<Text id={title} />}
      subtitle={
        !isWide &&
        !PostStore.isExperience && (
          <Text id="HeaderCheckout.step" inject={[CheckoutStore.stepNumber, CheckoutStore.stepCount]} />
        )
      }
      wide
      {...screenProps}
      isLoading={screenProps.isLoading || !promoTokens || price.isOpen}
    >
      <Slot name="checkout" />
      <div className="CheckoutPage">
        <section className="CheckoutPage--step">
          {children}
          {isWide && buttonElement}
        </section>
        {isWide && <CheckoutPostCard post={post} price={price} />}
      </div>
      {!isWide && (
        <PostCheckoutFooter post={post} price={price}>
          {buttonElement}
        </PostCheckoutFooter>
      )}
    </Screen>
  );
});
