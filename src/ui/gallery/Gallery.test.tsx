import { render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { MemoryRouter } from 'react-router';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { FeedbackProvider } from '../messages/FeedbackProvider';

useSandbox();

const pages = import.meta.glob<ComponentType>('../../**/*.gallery.tsx', { import: 'default' });

it.each(Object.entries(pages))('renders every sample of %s', async (_, load) => {
  await LanguageStore.init('en');
  const Page = await load();
  const { container } = render(
    <FeedbackProvider>
      <MemoryRouter>
        <Page />
      </MemoryRouter>
    </FeedbackProvider>,
  );
  const failures = [...container.querySelectorAll('.Drawn--failure')].map(({ textContent }) => textContent);
  expect(failures).toEqual([]);
});
