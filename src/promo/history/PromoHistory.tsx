import { observer } from 'mobx-react-lite';
import { PagerList } from '@/kit/lists/PagerList';
import { HistoryFilter } from '@/ui/lists/HistoryFilter';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import { PromoTokenStore } from './PromoTokenStore';
import { PromotionToken } from './PromotionToken';

const currentTabs = () =>
  PromoTokenStore.promoTokenStatus.map((status) => ({
    title: `PromotionToken.status.${status}` as const,
    isChosen: status === (PromoTokenStore.params.status ?? 'all'),
    onPress: () => PromoTokenStore.showStatus(status),
  }));

const PromoHistory = observer(function PromoHistory() {
  return (
    <Screen>
      <HistoryFilter
        store={PromoTokenStore}
        title="PromoHistory.kind"
        kind="params.promoTag"
        kinds={PromoTokenStore.promoTags}
        onKind={PromoTokenStore.startWithOpen}
        period={{ from: 'params.fromDate', to: 'params.toDate' }}
        onPeriod={() => void PromoTokenStore.tokens.getFirstPage()}
        tabs={currentTabs()}
      />
      <PagerList
        isRefreshed
        pager={PromoTokenStore.tokens}
        renderItem={({ item, index }) => <PromotionToken key={index} {...item} />}
        renderEmpty={() => <NotFound />}
      />
    </Screen>
  );
});

export default withRouteCallback(PromoHistory, () => {
  PromoTokenStore.resetTokenParameters();
  PromoTokenStore.tokens.reset();
});
