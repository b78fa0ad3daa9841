import { act, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { speedUp } from '../../../sandbox/testing/speedUp';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import ExperienceView from './ExperienceView';
import { hasExperienceView } from './hasExperienceView';

const sandbox = useSandbox();

it('doesn’t ask for a payment while one is pending, and shows the member page after it succeeds', async () => {
  await sandbox.signIn('member@mivelo.test');
  await UserStore.init();
  await PostStore.open(storyIds.experienceToPay);
  renderInRouter(`/post/${storyIds.experienceToPay}`, <ExperienceView />);
  await screen.findByRole('button', { name: 'Vai al pagamento' });

  speedUp(50);
  sandbox.state.nextPayment = { waits: 14 };
  await act(() =>
    PostStore.pay({ total: { value: 5, currency: 'EUR' }, card: 'visa,4242', isPresent: () => true }),
  );
  await screen.findByText('Pagamento in corso');
  expect(hasExperienceView()).toBe(true);
  expect(screen.queryByRole('button', { name: 'Vai al pagamento' })).toBeNull();
  await vi.waitFor(() => screen.getByText('Partecipi a questa esperienza'), { timeout: 10_000 });
});
