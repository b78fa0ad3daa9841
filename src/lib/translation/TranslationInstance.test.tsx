import { act, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Trans } from './Trans';
import { TranslationInstance } from './TranslationInstance';
import { TranslationContext, useTranslation } from './useTranslation';

const ACCESS = '(1-5)[Online];(6-60)[Earlier];(61-inf)[{{count}} minutes ago];';

const createTranslations = () =>
  new TranslationInstance({
    language: 'en',
    fallbackLanguage: 'it',
    resources: {
      en: {
        translation: {
          slot_one: '1 slot',
          slot_other: '{{count}} slots',
          price: 'Price',
          price_annual: 'Price a year',
          'title_/social': 'Contacts',
          steps: ['Ask {{name}}', 'Wait'],
          Panel: { access_interval: ACCESS, access: 'Not available' },
          advice: 'With {{ name }} you need $t(slot, {"count": {{slots}} }).',
          trust: 'Trust: <2>{{trust}}%</2> <Link href="{{site}}/terms">terms</Link> 1 <2 and <3',
        },
      },
      it: { translation: { only: 'Solo in italiano', slot_other: 'posti', notes: ['Una nota'] } },
    },
  });

it.each([
  ['slot', { count: 1 }, '1 slot'],
  ['slot', { count: 0 }, '0 slots'],
  ['price', { context: 'annual' }, 'Price a year'],
  ['price', { context: 'monthly' }, 'Price'],
  ['title', { context: '/social' }, 'Contacts'],
  ['Panel.access_interval', { count: 5 }, 'Online'],
  ['Panel.access_interval', { count: 5.2 }, 'Earlier'],
  ['Panel.access_interval', { count: 6 }, 'Earlier'],
  ['Panel.access_interval', { count: 43231 }, '43231 minutes ago'],
  ['Panel.access_interval', { count: -1 }, 'Not available'],
  ['advice', { name: 'Ann $t(price)', slots: 1 }, 'With Ann $t(price) you need 1 slot.'],
  ['advice', { name: 'Ann', slots: undefined }, 'With Ann you need slot.'],
  ['only', {}, 'Solo in italiano'],
  ['none', { defaultValue: 'Said by the reader' }, 'Said by the reader'],
  ['none', {}, 'none'],
])('translates "%s" with %j', (key, options, expected) => {
  expect(createTranslations().t(key, options)).toBe(expected);
});

it('returns texts that are lists', () => {
  const instance = createTranslations();
  expect(instance.list('steps', { name: 'Ann' })).toEqual(['Ask Ann', 'Wait']);
  expect(['notes', 'price', 'none'].map((key) => instance.list(key))).toEqual([['Una nota'], [], []]);
});

it('uses the fallback language instead of one without texts', () => {
  const instance = createTranslations();
  const languages = ['it', 'pt', 'en', 'ca', 'de'].map((code) => {
    instance.changeLanguage(code);
    return instance.language;
  });
  expect(languages).toEqual(['it', 'it', 'en', 'it', 'en']);
});

it('uses the plural rules of European Portuguese', () => {
  const texts = { slot_one: '1 lugar', slot_other: '{{count}} lugares' };
  const instance = new TranslationInstance({
    language: 'pt',
    fallbackLanguage: 'pt',
    resources: { pt: { translation: texts } },
  });
  expect([0, 1, 2].map((count) => instance.t('slot', { count }))).toEqual([
    '0 lugares',
    '1 lugar',
    '2 lugares',
  ]);
});

it('replaces tags with elements, but no markup in values', () => {
  const { container } = render(
    <TranslationContext value={createTranslations()}>
      <Trans
        i18nKey="trust"
        values={{ trust: '<b>90</b>', site: 'https://site.test' }}
        components={{
          2: <em />,
          Link: (
            <a target="_blank" rel="noreferrer" href="/">
              x
            </a>
          ),
        }}
      />
    </TranslationContext>,
  );
  expect(container.innerHTML).toBe(
    'Trust: <em>&lt;b&gt;90&lt;/b&gt;%</em> ' +
      '<a target="_blank" rel="noreferrer" href="https://site.test/terms">terms</a> 1 &lt;2 and &lt;3',
  );
});

function Late() {
  const { t, i18n } = useTranslation('Late');
  return `${i18n.language}: ${t('title')}`;
}

it('re-renders when the language changes or texts are added', () => {
  const instance = createTranslations();
  const { container } = render(
    <TranslationContext value={instance}>
      <Late />
    </TranslationContext>,
  );
  const renderedTexts = [container.textContent];
  act(() => instance.changeLanguage('it'));
  renderedTexts.push(container.textContent);
  act(() => instance.addResourceBundle('it', 'Late', { title: 'Titolo' }));
  renderedTexts.push(container.textContent);
  expect(renderedTexts).toEqual(['en: title', 'it: title', 'it: Titolo']);
});
