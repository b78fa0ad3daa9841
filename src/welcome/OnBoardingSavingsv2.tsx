import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StripeStore } from '@/card/StripeStore';
import { FeedStore } from '@/groups/FeedStore';
import { Translate } from '@/i18n/Translate';
import { literalCurrencyToSymbol } from '@/lib/Money';
import { dispatchPixel } from '@/services/pixel';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { OnBoardLayout } from '@/ui/page/OnBoardLayout';
import { WELCOME_PATH } from '@/ui/page/welcomeSteps';
import { goToContacts } from './goToContacts';
import { PiggyBank } from './PiggyBank';
import './OnBoardingSavingsv2.css';

function continueToContacts() {
  dispatchPixel('click-app-welcome-start-sharing-button');
  goToContacts();
}

/** Second step of the welcome: the savings from sharing the selected services. */
export default observer(function OnBoardingSavingsv2() {
  const { serviceSavings, totalSaving } = UserStore.savings;
  const hasSavings = serviceSavings.length > 0;

  useEffect(() => {
    // The selection is lost after a reload.
    if (!hasSavings) NavigationStore.topTab(WELCOME_PATH);
    else {
      FeedStore.clearSavedServices();
      UserStore.updateOnBoarding('wow_effect');
    }
  }, [hasSavings]);

  if (!hasSavings) return null;
  const services = <b>{serviceSavings.map(({ name }) => name).join(', ')}</b>;
  return (
    <OnBoardLayout
      step={1}
      title={<Translate name="OnBoardSavings.discoverSaving" />}
      description={<Translate name="OnBoardSavings.savingTitle" values={{ services }} />}
      onClick={continueToContacts}
    >
      <div className="Savings">
        <PiggyBank />
        <strong className="Savings--figure">
          {Math.round(totalSaving ?? 0)}
          <small>{literalCurrencyToSymbol(StripeStore.currency)}</small>
        </strong>
        <Translate name="OnBoardSavings.ofSaving" />
      </div>
    </OnBoardLayout>
  );
});
