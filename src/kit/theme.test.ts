import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { createKitTheme, theme } from './theme';

it('draws the components of the library in the colours of the page', () => {
  const tokens = readFileSync('src/kit/styles/tokens.css', 'utf8');
  const token = (name: string) => new RegExp(`--${name}: (#\\w+);`).exec(tokens)?.[1];
  const { primary, error, warning } = theme.palette;
  expect([primary.main, primary.dark, primary.light]).toEqual(
    ['violet', 'violet-dark', 'violet-tint'].map(token),
  );
  expect([error.main, error.dark, error.light]).toEqual(['red', 'red-dark', 'red-tint'].map(token));
  expect([warning.main, warning.dark, warning.light]).toEqual(
    ['yellow', 'yellow-dark', 'yellow-tint'].map(token),
  );
});

it('has two sizes of each text, of which the wide one of the body text is an option', () => {
  const narrow = '@media (max-width: 1279.95px)';
  expect(theme.typography.body1).toMatchObject({ fontSize: 18, [narrow]: { fontSize: 14 } });
  expect(createKitTheme({ bodySize: 20 }).typography.body1).toMatchObject({ fontSize: 20 });
  expect([theme.breakpoints.up('md'), theme.spacing(2)]).toEqual(['@media (min-width:960px)', '8px']);
});
