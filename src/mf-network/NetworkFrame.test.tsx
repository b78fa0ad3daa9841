import { fireEvent, screen, waitFor } from '@testing-library/react';
import { observer } from 'mobx-react-lite';
import { Link } from 'react-router';
import { expect, it } from 'vitest';
import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';
import { openMicroFrontend } from '@/kit/microFrontend/testing/openMicroFrontend';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import NetworkFrame from './NetworkFrame';
import { useNetworkStore } from './NetworkStore';
import { useShowNotification } from './Notification';
import { useTexts } from './useTexts';

const sandbox = useSandbox();

const Page = observer(function Page() {
  const { t } = useTexts();
  const showNotification = useShowNotification();
  return (
    <>
      <button type="button" onClick={() => showNotification('warning', t('notifications-completed-group'))}>
        {useNetworkStore().marketCountry ?? 'nowhere'}
      </button>
      <Link to="/elsewhere">elsewhere</Link>
    </>
  );
});

const rows = [{ path: '/', code: async () => ({ default: Page }) }];
const network = createMicroFrontend({
  name: '@mivelo/mf-network',
  texts: { en: () => import('./texts/en') },
  screens: rows,
  guestScreens: rows,
  frame: async () => ({ default: NetworkFrame }),
});

it('shows a message until the next navigation', async () => {
  await openMicroFrontend(network, '/v2/', { basename: '/v2' });
  fireEvent.click(await screen.findByRole('button', { name: 'nowhere' }));
  const message = await screen.findByText(/The group is full/);
  fireEvent.click(screen.getByText('elsewhere'));
  await waitFor(() => expect(message.isConnected).toBe(false));
});

it('detects the country of guests', async () => {
  sandbox.state.guestCountry = 'ES';
  await openMicroFrontend(network, '/public', { basename: '/public', public: true });
  await screen.findByRole('button', { name: 'ES' });
});
