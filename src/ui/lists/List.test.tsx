import { render } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { List, type ListProps } from './List';

beforeEach(() => LanguageStore.init('en'));

it.each<[string, Partial<ListProps<number>>, string]>([
  ['its header with the first item', { data: [1] }, 'HeaderRow 1'],
  ['no header that is switched off', { data: [1], header: false }, 'Row 1'],
  ['a header that always stands', { data: [], header: true, renderEmpty: false }, 'Header'],
  ['so many items as it may', { data: [1, 2, 3], limit: 2, header: false }, 'Row 1Row 2'],
  ['that there are none', { data: [] }, 'No results found'],
  ['what its owner says about that', { data: [], renderEmpty: () => 'Nobody' }, 'Nobody'],
  ['nothing at all', { data: [], renderEmpty: false }, ''],
])('shows %s', (_, props, text) => {
  const renderItem = ({ item }: { item: number }) => <span key={item}>Row {item}</span>;
  const { container } = render(
    <List data={[]} renderItem={renderItem} renderHeader={() => 'Header'} {...props} />,
  );
  expect(container.textContent).toBe(text);
});
