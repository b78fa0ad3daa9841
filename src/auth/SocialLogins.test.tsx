import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { SocialLogins } from './SocialLogins';

const IPHONE =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko)';

it.each([
  [`${IPHONE} Version/17.4 Mobile/15E148 Safari/604.1`, ['Google', 'Facebook']],
  [`${IPHONE} Mobile/21E236 Instagram 329.0.0.29.120 (iPhone14,5; iOS 17_4)`, ['Facebook']],
  [`${IPHONE} Mobile/15E148 [LinkedInApp]/9.29.8962`, ['Facebook']],
])('offers Google only where it accepts log-ins: %s', async (userAgent, names) => {
  await LanguageStore.init('en');
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
  render(<SocialLogins onChoose={vi.fn()} />);
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(names);
});
