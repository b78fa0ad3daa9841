import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Pager } from '@/services/Pager';
import { ConnectionError } from '../messages/ConnectionError';
import { TopProgressBar } from '../messages/TopProgressBar';
import { List, type ListProps } from './List';

interface PagerListProps<Item> extends Omit<ListProps<Item>, 'data' | 'onEndReached' | 'limit'> {
  pager: Pager<Item>;
}

/** The items of a `Pager`. Only one that has answered can be empty: until then it shows progress, or why it failed. */
export const PagerList = observer(function PagerList<Item>({ pager, ...list }: PagerListProps<Item>) {
  if (pager.length === 0 && pager.isError) {
    return <ConnectionError failure={pager.failure} onPress={pager.getFirstPage} />;
  }
  if (pager.length === 0 && !pager.isSuccess) return <TopProgressBar />;
  return <List {...list} data={pager.data} onEndReached={pager.getNextPage} />;
}) as <Item>(props: PagerListProps<Item>) => ReactNode;
