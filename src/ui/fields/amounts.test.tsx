import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { BaseStore, createInstance } from '@/lib/BaseStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { Input } from './Input';

useSandbox();

/** Null for a text that isn't taken: the field is empty when the user leaves it. */
const amounts: [text: string, amount: number | null][] = [
  ['4.99', 4.99],
  ['4,99', 4.99],
  ["4'99", 4.99],
  ['4´99', 4.99],
  ['4€99', 4.99],
  ['4,,99', 4.99],
  ['4 € 99', 4.99],
  ['4e99', 4.99],
  ['4 euro 99', 4.99],
  ['€4.99', 4.99],
  ['4,99\u00a0€', 4.99],
  ['4,99 €/mese', 4.99],
  ['Importe: 12,99 €', 12.99],
  ['-17,99 €', 17.99],
  ['4 euro', 4],
  ['4.-', 4],
  ['4,-', 4],
  ['.99', 0.99],
  ['4.991667', 4.99],
  ['kr.99', 99],
  ['kr. 99.50', 99.5],
  ['99,50 kr.', 99.5],
  ['€. 20', 20],
  ['€.20,00', 20],
  ['Disney+, 9 €', 9],
  ['1.299', 1299],
  ['$1,299', 1299],
  ['1\u202f299 Ft', 1299],
  ["1'234.50", 1234.5],
  ['1.234,50 €', 1234.5],
  ['1,234.50', 1234.5],
  ['1 234,50', 1234.5],
  ['4 99', null],
  ['3 x 4.99', null],
  ['12 meses 50 €', null],
  ['４．９９', null],
  ['٤٫٩٩', null],
  ['x', null],
];

it.each(['en', 'es', 'it', 'pt'] as const)(
  'takes amounts as people write them, typed or pasted, or not at all (%s)',
  async (language) => {
    await LanguageStore.init(language);
    const mark = language === 'en' ? '.' : ',';
    const enter = async (action: (field: HTMLInputElement) => Promise<unknown>) => {
      const store = createInstance(
        class extends BaseStore {
          price: number | null = null;
        },
      );
      render(<Input store={store} entry="price" mask="currency.EUR" />);
      const field = screen.getByRole<HTMLInputElement>('textbox');
      await userEvent.click(field);
      await action(field);
      await userEvent.tab();
      const shown = field.value;
      cleanup();
      return [store.price, shown];
    };
    for (const [text, amount] of amounts) {
      const expected = [amount, amount === null ? '' : amount.toFixed(2).replace('.', mark)];
      expect(await enter(() => userEvent.keyboard(text)), `typed: ${text}`).toEqual(expected);
      expect(await enter(() => userEvent.paste(text)), `pasted: ${text}`).toEqual(expected);
    }
    // A key that was held too long, and a correction in the middle.
    for (const separator of ['.', ','])
      expect([
        await enter(() => userEvent.keyboard(`4${separator}999{Backspace}`)),
        await enter(() => userEvent.keyboard(`4${separator}99{ArrowLeft>2/}5{Delete>2/}`)),
      ]).toEqual([
        [4.99, `4${mark}99`],
        [4.5, `4${mark}50`],
      ]);
  },
);
