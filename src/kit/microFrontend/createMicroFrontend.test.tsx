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

const moduleOf =
  <Texts,>(texts: Texts) =>
  async () => ({ default: texts });
const module = createMicroFrontend({
  name: '@mivelo/mf-test',
  texts: { en: moduleOf({ shared: 'Hello' }), it: moduleOf({ shared: 'Ciao' }) },
  screens: [
    {
      path: ['/person/:id', '/people/:id/more'],
      code: moduleOf(Person),
      texts: { en: moduleOf({ own: 'number' }), it: moduleOf({ own: 'numero' }) },
    },
    { path: '/', code: moduleOf(() => 'the rest') },
  ],
  guestScreens: [{ path: '/', code: moduleOf(() => 'for guests') }],
  frame: moduleOf(({ children }) => <main>{children}</main>),
});
const expectScreen = async (text: string) => expect((await screen.findByText(text)).tagName).toBe('MAIN');

it('shows the first matching screen, with its own texts in every language', async () => {
  const { tell } = await openMicroFrontend(module, '/v2/people/7/more/still', { basename: '/v2' });
  await expectScreen('Hello number 7');
  await tell({ lng: 'it' });
  await expectScreen('Ciao numero 7');
  window.history.pushState(null, '', '/v2/person');
  await tell({ lng: 'it' });
  await expectScreen('the rest');
});

it('shows guests their own screens', async () => {
  await openMicroFrontend(module, '/public/person/7', { basename: '/public', public: true });
  await expectScreen('for guests');
});
