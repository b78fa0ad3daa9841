import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { SupportStore } from '@/account/help/SupportStore';
import { Translate } from '@/i18n/Translate';
import { useAction } from '@/kit/buttons/useAction';
import { LockableFields } from '@/kit/fields/LockableFields';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { Skeleton } from '@/kit/page/Skeleton';
import { WalletStore } from '@/stores/money/WalletStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { Screen } from '@/ui/page/Screen';
import { PostSummaryRow } from '@/ui/price/PostSummaryRow';
import { Price } from '@/ui/text/Price';

const WALLET = '/account/wallet';

const RequestSent = () => (
  <Screen title={<Translate name="Latam.WillReceiveEmail.title" />}>
    <p>
      <Translate name="Latam.WillReceiveEmail.description" />
    </p>
    <Button title="Latam.WillReceiveEmail.button" onPress={() => NavigationStore.returnTo(WALLET)} />
  </Screen>
);

/** Request for a payout to Latin America, which support handles manually. */
const LatamRequest = observer(function LatamRequest() {
  useEffect(() => void WalletStore.getBalance(), []);
  const request = useAction(SupportStore.sendLatamPayoutRequest);
  const { availableBalance, status } = WalletStore;

  if (!UserStore.isLatam) return <RouterRedirect to="/withdraw" />;
  if (UserStore.hasSentLatamRequest) return <RequestSent />;
  const hasFailed = (status.balance === 'ERROR' && !availableBalance) || undefined;
  return (
    <Screen
      title={<Translate name="Latam.AskInstructions.title" />}
      failure={hasFailed}
      onRetry={WalletStore.getBalance}
    >
      <p>
        <Translate name="Latam.AskInstructions.description" />
      </p>
      <PostSummaryRow title="Latam.AskInstructions.amount">
        {availableBalance ? <Price value={availableBalance} /> : <Skeleton width={80} />}
      </PostSummaryRow>
      <LockableFields isLocked={request.isBusy}>
        <Input
          store={WalletStore}
          entry="latam.country"
          title="Latam.AskInstructions.country"
          autoComplete="country-name"
        />
      </LockableFields>
      <Button
        title="Latam.AskInstructions.button"
        color="red"
        store={WalletStore}
        entries={['latam.country']}
        validators={[{ min: 2 }]}
        disabled={!availableBalance}
        busy={request.isBusy}
        onPress={request.run}
      />
    </Screen>
  );
});

export default LatamRequest;
