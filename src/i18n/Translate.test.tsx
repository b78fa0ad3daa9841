import { act, render, screen } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { sleep } from '@/lib/sleep';
import { LanguageStore } from './LanguageStore';
import { runtimeKey } from './Texts';
import { Translate, translate, translatedComponent } from './Translate';
import { TranslationProvider } from './TranslationProvider';
import { createTranslationLoader } from './translationLoader';
import { useLocalTranslations } from './useLocalTranslations';

const texts = (language: string) => ({
  Sample: {
    profile: `Profile: {{ value }} Complete (${language})`,
    plain: 'The value stays',
    bold: 'Thank <strong>{{name}}</strong><br />now, <1>please</1>',
    other: 'Other text',
  },
});
const loader = createTranslationLoader({
  en: async () => ({ default: texts('en') }),
  es: async () => texts('es'),
});

const key = (name: string) => runtimeKey(`Sample.${name}`);
const html = (element: React.ReactNode) => render(element).container.innerHTML;

beforeEach(async () => {
  await LanguageStore.init('en');
  await LanguageStore.load(loader);
});

describe('Translate', () => {
  it.each([
    ['a text', { value: '80%' }, 'Profile: 80% Complete (en)'],
    ['an element', { value: <b>80%</b> }, 'Profile: <b>80%</b> Complete (en)'],
    ['a list', { value: ['8', '0'] }, 'Profile: 80 Complete (en)'],
    ['nothing', {}, 'Profile: value Complete (en)'],
    [
      'markup in a name',
      { value: '<strong>me</strong>' },
      'Profile: &lt;strong&gt;me&lt;/strong&gt; Complete (en)',
    ],
  ])('inserts %s', (_, values, expected) => {
    expect(html(<Translate name={key('profile')} values={values} />)).toBe(expected);
  });

  it('replaces names in double braces only', () => {
    expect(html(<Translate name={key('plain')} values={{ 'The value stays': 'gone' }} />)).toBe(
      'The value stays',
    );
  });

  it('converts tags in the text to elements, but not those in values', () => {
    const tags = { 1: <i className="soft" /> };
    expect(
      html(<Translate name={key('bold')} values={{ name: '<1>Ann</1>' }} tags={tags} component="p" />),
    ).toBe('<p>Thank <strong>&lt;1&gt;Ann&lt;/1&gt;</strong><br>now, <i class="soft">please</i></p>');
  });

  it('shows a key without a text unchanged', () => {
    expect(html(<Translate name={runtimeKey('A plain sentence.')} />)).toBe('A plain sentence.');
    expect(translate(runtimeKey('A plain sentence.'))).toBe('');
    expect(html(<Translate name={runtimeKey('<strong>My</strong> group')} />)).toBe(
      '&lt;strong&gt;My&lt;/strong&gt; group',
    );
  });

  it('can be bound to one key', () => {
    const Profile = translatedComponent(key('profile'));
    expect(html(<Profile value="3">ignored</Profile>)).toBe('Profile: 3 Complete (en)');
    expect(translate(key('profile'), { value: 3 })).toBe('Profile: 3 Complete (en)');
  });
});

describe('TranslationProvider', () => {
  const visibleText = () => screen.getByTestId('text').textContent;

  it('shows a placeholder until all providers around it have loaded, with retries', async () => {
    vi.useFakeTimers();
    let isOnline = false;
    const lateLoader = async () => {
      if (!isOnline) throw new Error('offline');
      return { Late: { title: 'Arrived' } };
    };
    render(
      <TranslationProvider init={lateLoader}>
        <TranslationProvider init={loader}>
          <p data-testid="text">
            <Translate name={runtimeKey('Late.title')} />
          </p>
        </TranslationProvider>
      </TranslationProvider>,
    );
    await act(() => vi.advanceTimersByTimeAsync(500));
    expect(visibleText()).toBe('');
    isOnline = true;
    await act(() => vi.advanceTimersByTimeAsync(1000));
    expect(visibleText()).toBe('Arrived');
    vi.useRealTimers();
  });

  it('uses the new language if it changes during loading', async () => {
    vi.useFakeTimers();
    const slowLoader = async (language: string) => {
      await sleep(500);
      return { Slow: { title: `Arrived (${language})` } };
    };
    render(
      <TranslationProvider init={slowLoader}>
        <p data-testid="text">
          <Translate name={runtimeKey('Slow.title')} />
        </p>
      </TranslationProvider>,
    );
    await act(() => vi.advanceTimersByTimeAsync(100));
    await act(() => LanguageStore.init('es'));
    await act(() => vi.advanceTimersByTimeAsync(3000));
    expect(visibleText()).toBe('Arrived (es)');
    vi.useRealTimers();
  });

  it('changes with the language, and falls back to English', async () => {
    render(
      <TranslationProvider init={loader}>
        <p data-testid="text">
          <Translate name={key('profile')} values={{ value: 1 }} />
        </p>
      </TranslationProvider>,
    );
    await act(() => LanguageStore.init('es'));
    expect(visibleText()).toBe('Profile: 1 Complete (es)');
    await act(() => LanguageStore.init('pt'));
    expect(visibleText()).toBe('Profile: 1 Complete (en)');
    await act(() => LanguageStore.init('ca'));
    expect(visibleText()).toBe('Profile: 1 Complete (es)');
  });

  it('prefers the overrides of an outer provider', () => {
    render(
      <TranslationProvider init={loader} overrides={{ [key('profile')]: key('other') }}>
        <TranslationProvider init={loader} overrides={{ [key('profile')]: key('plain') }}>
          <p data-testid="text">
            <Translate name={key('profile')} />
          </p>
        </TranslationProvider>
      </TranslationProvider>,
    );
    expect(visibleText()).toBe('Other text');
  });
});

const localTexts = { en: { again: 'Try again' }, es: { again: 'Reintentar' }, it: {}, pt: {} };

function LocalText() {
  const { t } = useLocalTranslations('Own', localTexts);
  return <p data-testid="own">{t('again')}</p>;
}

it("returns a component's own texts in the current language", async () => {
  render(<LocalText />);
  const seen = [];
  for (const language of ['es', 'ca', 'pt']) {
    await act(() => LanguageStore.init(language));
    seen.push(screen.getByTestId('own').textContent);
  }
  expect(seen).toEqual(['Reintentar', 'Reintentar', 'Try again']);
});
