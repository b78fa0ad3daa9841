import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PiggyBankIllustration } from '@/icons/PiggyBankIllustration';
import { Money } from '@/lib/Money';
import { loadWithRetry } from '@/services/onServiceBack';
import { WalletStore } from '@/stores/money/WalletStore';
import { Text } from '@/ui/text/Text';
import './SavedMoneyBanner.css';

/** Total amount that the user has saved by sharing. */
export const SavedMoneyBanner = observer(function SavedMoneyBanner() {
  useEffect(() => loadWithRetry(WalletStore.getSavings), []);
  const { savings } = WalletStore;
  if (!(savings.value > 0)) return null;
  return (
    <section className="SavedMoneyBanner">
      <span className="SavedMoneyBanner--picture">
        <PiggyBankIllustration />
      </span>
      <Text id="SavedMoneyBanner.title" inject={[Money.toString(savings)]} />
    </section>
  );
});
