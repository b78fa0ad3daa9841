/*
 * Checks what `List` shows for its header, limit and empty-state options by comparing the rendered
 * text.
 */
import { render } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { List, type ListProps } from './List';

// The default empty message is translated, so the expected English text depends on this.
beforeEach(() => LanguageStore.init('en'));

it.each<[string, Partial<ListProps<number>>, string]>([
  ['the header above the first item', { data: [1] }, 'HeaderRow 1'],
  ['no header if it is disabled', { data: [1], header: false }, 'Row 1'],
  ['a header above an empty list if it is forced', { data: [], header: true, renderEmpty: false }, 'Header'],
  ['no more items than the limit', { data: [1, 2, 3], limit: 2, header: false }, 'Row 1Row 2'],
  ['the default message for an empty list', { data: [] }, 'No results found'],
  ['a custom message for an empty list', { data: [], renderEmpty: () => 'Nobody' }, 'Nobody'],
  ['nothing at all', { data: [], renderEmpty: false }, ''],
])('shows %s', (_, props, text) => {
  const renderItem = ({ item }: { item: number }) => <span key={item}>Row {item}</span>;
  // `props` comes last so that each case overrides the defaults.
  const { container } = render(
    <List data={[]} renderItem={renderItem} renderHeader={() => 'Header'} {...props} />,
  );
  // Text is joined without separators, hence `HeaderRow 1`; any extra text fails the case.
  expect(container.textContent).toBe(text);
});
