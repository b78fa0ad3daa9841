import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useTranslation } from '@/lib/translation/useTranslation';
import { createMicroFrontend } from './createMicroFrontend';
import { useScreenParams } from './ScreenParams';
import { openMicroFrontend } from './testing/openMicroFrontend';

function Person() {
  const { t } = useTranslation();
  return `${t('shared')} ${t('own')} ${useScreenParams().id}`;
}

const file =
  <Texts,>(texts: Texts) =>
  async () => ({ default: texts });
const module = createMicroFrontend({
  name: '@mivelo/mf-test',
  texts: { en: file({ shared: 'Hello' }), it: file({ shared: 'Ciao' }) },
  screens: [
    {
      path: ['/person/:id', '/people/:id/more'],
      code: file(Person),
      texts: { en: file({ own: 'number' }), it: file({ own: 'numero' }) },
    },
    { path: '/', code: file(() => 'the rest') },
  ],
  guestScreens: [{ path: '/', code: file(() => 'for guests') }],
  frame: file(({ children }) => <main>{children}</main>),
});
const shown = async (text: string) => expect((await screen.findByText(text)).tagName).toBe('MAIN');

it('shows the first matching screen, with its own texts in every language', async () => {
  const { tell } = await openMicroFrontend(module, '/v2/people/7/more/still', { basename: '/v2' });
  await shown('Hello number 7');
  await tell({ lng: 'it' });
  await shown('Ciao numero 7');
  window.history.pushState(null, '', '/v2/person');
  await tell({ lng: 'it' });
  await shown('the rest');
});

it('shows guests their own screens', async () => {
  await openMicroFrontend(module, '/public/person/7', { basename: '/public', public: true });
  await shown('for guests');
});
