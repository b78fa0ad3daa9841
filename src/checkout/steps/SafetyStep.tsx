import { observer } from 'mobx-react-lite';
import { PostStore } from '@/groups/PostStore';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { Text } from '@/ui/text/Text';
import { CheckoutStore } from '../CheckoutStore';
import { CheckoutPage } from './CheckoutPage';
import { isJoining } from './isJoining';
import { useStepGuard } from './useStepGuard';
import './SafetyStep.css';

const SafetyStep = observer(function SafetyStep({ id }: { id: string }) {
  // Only available once the first step is complete.
  const isReady = isJoining() && Boolean(PostStore._relationship && PostStore.tos);
  if (!useStepGuard(id, isReady)) return null;
  const reasons = [
    ['management', `management.end.${Boolean(PostStore.wasInvited)}`],
    ['assurance', 'assurance.end'],
    ['effort', 'effort.end'],
  ] as const;
  return (
    <CheckoutPage
      step="SAFETY"
      title="PostCheckoutSafety.title"
      button={{ title: 'PostCheckout.buttonContinue', onPress: CheckoutStore.confirmSafety }}
    >
      <ul className="SafetyStep">
        {reasons.map(([reason, end]) => (
          <li key={reason}>
            <CheckCircleIcon />
            <Text id={`PostCheckoutSafety.${reason}.start`} inject={[`PostCheckoutSafety.${end}`]} />
          </li>
        ))}
      </ul>
    </CheckoutPage>
  );
});

export default SafetyStep;
