import { useLocation, useNavigate } from 'react-router';
import { TabStrip } from '@/kit/tabs/TabStrip';
import { withQueryParams } from '../data/withQueryParams';
import { useSearchTexts } from './useSearchTexts';

const TABS = ['all', 'groups', 'people'] as const;
type SearchTab = (typeof TABS)[number];

export const tabOf = (pathname: string): SearchTab =>
  TABS.find((tab) => pathname.startsWith(`/search/${tab}`)) ?? 'all';

interface SearchTabsProps {
  /** Text in the search field. Other parameters are dropped when the tab changes. */
  searchText: string;
}

export function SearchTabs({ searchText }: SearchTabsProps) {
  const { t } = useSearchTexts();
  const navigate = useNavigate();
  return (
    <TabStrip
      open={tabOf(useLocation().pathname)}
      onPress={(tab) =>
        void navigate(withQueryParams(`/search/${tab}`, { q: searchText }), { replace: true })
      }
      tabs={TABS.map((key) => ({ key, title: t(`SearchTabs.${key}`) }))}
    />
  );
}
