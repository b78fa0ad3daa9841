import { Suspense, use } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, it, vi } from 'vitest';
import { sleep } from '@/lib/sleep';
import { InfiniteList } from './InfiniteList';

const rows = sleep(20).then(() => [...'abcdefgh']);
const renderItem = vi.fn(({ item }: { item: string }) => <p key={item}>{item}</p>);
const List = () => <InfiniteList horizontal data={use(rows)} renderItem={renderItem} />;

it('doesn’t render a suspended list over and over', async () => {
  // In an `act` environment React doesn't delay suspended content.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  const page = document.createElement('main');
  const root = createRoot(page);
  root.render(
    <Suspense>
      <List />
    </Suspense>,
  );
  await expect.poll(() => page.textContent).toBe('abcdefgh');
  expect(renderItem.mock.calls.length).toBeLessThan(50);
  root.unmount();
  vi.unstubAllGlobals();
});
