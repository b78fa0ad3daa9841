import { act, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { trackPresence } from '@/device/trackPresence';
import { discardPendingResponses } from '@/lib/latestOnly';
import { sleep } from '@/lib/sleep';
import { Overlay } from './Overlay';

const goTo = (path: string) => window.history.pushState({}, '', path);

it('returns false once the user has left the page or signed out, even if they have returned to the page', () => {
  goTo('/post/1/payment');
  const isPresent = trackPresence();
  goTo('/post/1/payment?tab=2');
  expect(isPresent()).toBe(true);
  goTo('/post/1');
  window.dispatchEvent(new PopStateEvent('popstate'));
  goTo('/post/1/payment');
  const isPresentAgain = trackPresence();
  expect([isPresent(), isPresentAgain()]).toEqual([false, true]);
  discardPendingResponses();
  expect(isPresentAgain()).toBe(false);
});

it('returns false once the dialog with the clicked button has closed, unless the click itself closed it', async () => {
  const overlays = (...openNames: string[]) => (
    <>
      {['dialog', 'question'].map((name) => (
        <Overlay key={name} open={openNames.includes(name)}>
          {name}
        </Overlay>
      ))}
      <Overlay open={openNames.includes('loader')} level="blocker" />
    </>
  );
  const { rerender } = render(overlays('loader'));
  const show = (...openNames: string[]) => act(() => rerender(overlays(...openNames)));
  const press = async (...openNames: string[]) => {
    const isPresent = trackPresence();
    if (openNames.length > 0) show(...openNames);
    await sleep(0);
    return isPresent;
  };
  const onPage = await press();
  show('dialog');
  const inDialog = await press();
  show('dialog', 'question');
  const inQuestion = await press();
  const closing = await press('dialog');
  expect([onPage(), inDialog(), inQuestion(), closing()]).toEqual([true, true, false, true]);
  show();
  expect([onPage(), inDialog(), closing()]).toEqual([true, false, false]);
});
