import { fireEvent, render, screen } from '@testing-library/react';
import { observer } from 'mobx-react-lite';
import { it } from 'vitest';
import { OLIVIA } from '../../sandbox/seeds/personIds';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { useOwnerStars } from './useOwnerStars';

const sandbox = useSandbox();

const OwnerRating = observer(() => <output>{useOwnerStars(OLIVIA)}</output>);

it('updates the rating when the user returns to the page', async () => {
  await sandbox.signIn('visitor@mivelo.test');
  render(<OwnerRating />);
  await screen.findByText(/^4\./);
  // The average ignores aspects without stars.
  for (const rating of sandbox.state.ownerRatings)
    Object.assign(rating, { speed: 2, kindness: 0, communication: 2 });
  fireEvent(document, new Event('visibilitychange'));
  await screen.findByText('2');
});
