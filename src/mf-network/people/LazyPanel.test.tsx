import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { it, vi } from 'vitest';
import { lazyScreen } from '@/kit/lazyScreen';
import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';
import { openMicroFrontend } from '@/kit/microFrontend/testing/openMicroFrontend';
import { sleep } from '@/lib/sleep';
import { LazyPanel } from './LazyPanel';

const loadCode = vi.fn<() => Promise<{ default: () => string }>>();
const Panel = lazyScreen(loadCode, async () => false);

function Page() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <button type="button" aria-expanded={isOpen} onClick={() => setOpen(true)}>
        open
      </button>
      <LazyPanel isOpen={isOpen} close={() => setOpen(false)}>
        <Panel />
      </LazyPanel>
    </>
  );
}

const network = createMicroFrontend({
  name: '@mivelo/mf-network',
  texts: { en: () => import('../texts/en') },
  screens: [{ path: '/', code: async () => ({ default: Page }) }],
});

it('says that a panel can’t be loaded, and tries again at the next click', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  loadCode.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  loadCode.mockResolvedValue({ default: () => 'Here' });
  await openMicroFrontend(network, '/');
  const button = await screen.findByRole('button', { name: 'open' });
  fireEvent.click(button);
  await screen.findByText(/connection/);
  await screen.findByRole('button', { expanded: false });
  // The failed code is discarded after a second.
  await sleep(1100);
  fireEvent.click(button);
  await screen.findByText('Here');
});
