import { observer } from 'mobx-react-lite';
import { CheckoutStore } from '@/checkout/CheckoutStore';
import { PostStore } from '@/groups/PostStore';
import { Text } from '@/ui/text/Text';

const HeaderCheckout = observer(function HeaderCheckout() {
  const { step } = PostStore;
  // The request for an experience takes a single step, so there is no progress to show.
  if (step === 'SUCCESS' || PostStore.isExperience) return null;
  const steps = [
    { id: 'HeaderCheckout.relation', isCurrent: step !== 'PAYMENT' },
    { id: 'HeaderCheckout.send', isCurrent: step === 'PAYMENT' },
  ] as const;
  const hasPaymentStep = step === 'PAYMENT' || CheckoutStore.stepCount > 2;
  return (
    <ol className="Header--steps">
      {steps.slice(0, hasPaymentStep ? 2 : 1).map(({ id, isCurrent }, index) => (
        <li key={id} aria-current={isCurrent ? 'step' : undefined}>
          <Text id="HeaderCheckout.stepDesktop" inject={[index + 1, id]} />
        </li>
      ))}
    </ol>
  );
});

export default HeaderCheckout;
