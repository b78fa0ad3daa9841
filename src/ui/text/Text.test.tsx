import { fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { PercentText } from './PercentText';
import { Price, type PriceProps } from './Price';
import { Text } from './Text';

beforeEach(() => LanguageStore.init('en'));

const partsOf = ({ container }: { container: HTMLElement }) =>
  [...(container.firstElementChild?.children ?? [])].map((part) => [part.textContent, part.className]);

describe('Text', () => {
  it('styles a value by its marker', () => {
    const text = render(<Text id="HeaderCheckout.step" inject={[1, 3]} />);
    expect(partsOf(text)).toEqual([
      ['Step ', ''],
      ['1', 'tfsb'],
      [' of ', ''],
      ['3', 'tfsb'],
      ['', ''],
    ]);
  });

  it('falls back to its literal value if the key has no text, even with values to insert', () => {
    const text = render(<Text id={runtimeKey('Error.Server.None')} value="Try later" inject={['Ann']} />);
    expect(text.container.textContent).toBe('Try later');
  });

  it('links only marked parts, and keeps their clicks from the surrounding row', () => {
    const row = vi.fn();
    const url = 'https://mivelo.test/rules';
    const renderRow = (link: string, canBePressed?: boolean) => (
      // biome-ignore lint/a11y/useKeyWithClickEvents lint/a11y/noStaticElementInteractions: simulates a clickable row
      <div onClick={row} onClickCapture={(event) => event.preventDefault()}>
        <Text id="HeaderCheckout.step" inject={[1, 3]} link={link} canBePressed={canBePressed} />
      </div>
    );
    const { rerender } = render(renderRow(url));
    const links = screen.getAllByRole('link');
    expect(links.map((link) => [link.textContent, link.getAttribute('href')])).toEqual([
      ['1', url],
      ['3', url],
    ]);
    fireEvent.click(links[0] as HTMLElement);
    expect(row).not.toHaveBeenCalled();

    rerender(renderRow('tos'));
    expect(screen.getAllByRole('link')[0]?.getAttribute('href')).toBe(LanguageStore.links.tos);
    rerender(renderRow('javascript:alert(1)'));
    expect(screen.queryByRole('link')).toBeNull();
    rerender(renderRow('tos', false));
    expect(screen.queryByRole('link')).toBeNull();
  });
});

it.each<[string, Omit<PriceProps, 'value'>, number, string, string]>([
  ['€ 5.00', {}, 5, 'EUR', ''],
  ['€ -5.00', {}, -5, 'EUR', ''],
  ['- € 5.00', { symbol: true, color: true }, -5, 'EUR', 'red'],
  ['- € 5.00', { symbol: true, color: true, sign: 'negative' }, 5, 'EUR', 'red'],
  ['+ $ 7.10', { symbol: true, color: 'violet' }, 7.1, 'MXN', 'violet'],
  ['€ 0.00', { symbol: true, color: true }, 0, 'EUR', ''],
  ['12.50', {}, 12.5, 'XYZ', ''],
])('formats the price "%s"', (text, props, value, currency, color) => {
  const expectedText = text.replaceAll(' ', '\u00a0');
  const { container } = render(<Price {...props} value={{ value, currency }} />);
  const { textContent, style } = container.firstElementChild as HTMLElement;
  expect([textContent, style.color]).toEqual([expectedText, color && `var(--${color})`]);
});

it.each([
  [85, '85%'],
  ['100%', '100%'],
  [150, '100%'],
  [undefined, '0%'],
])('formats the percentage %s as %s', (value, text) => {
  expect(render(<PercentText value={value} />).container.textContent).toBe(text);
});
