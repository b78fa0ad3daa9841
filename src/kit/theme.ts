import { createTheme } from '@mui/material/styles';

/** Weight and size of each text style on wide screens, and its size on those narrower than 1280 px. */
const typeScale = {
  h1: [600, 28, 21],
  h2: [600, 26, 18],
  h3: [600, 24, 16],
  h4: [600, 22, 14],
  h5: [600, 20, 13],
  h6: [600, 19, 12],
  subtitle1: [500, 24, 16],
  subtitle2: [500, 20, 14],
  body1: [400, 18, 14],
  body2: [400, 16, 13],
  caption: [500, 16, 13],
  overline: [400, 16, 14],
  button: [500, 16, 16],
} as const;

const breakpoints = { xs: 0, sm: 600, md: 960, lg: 1280, xl: 1920 };

/**
 * What MUI's components look like. Only screens that use one load this file, and its library with it; everything else
 * takes its look from `tokens.css`, whose colours these are.
 */
export function createKitTheme({ bodySize = 18 }: { bodySize?: 18 | 20 } = {}) {
  const typography = Object.entries(typeScale).map(([style, [fontWeight, wide, narrow]]) => [
    style,
    {
      fontWeight,
      fontSize: style === 'body1' ? bodySize : wide,
      [`@media (max-width: ${breakpoints.lg - 0.05}px)`]: { fontSize: narrow },
    },
  ]);

  return createTheme({
    spacing: 4,
    breakpoints: { values: breakpoints },
    palette: {
      primary: { main: '#7b52f3', dark: '#5f31e2', light: '#eae8fe', contrastText: '#fff' },
      secondary: { main: '#d62950', dark: '#b3183c', light: '#fdecef', contrastText: '#fff' },
      error: { main: '#d62950', dark: '#b3183c', light: '#fdecef', contrastText: '#fff' },
      warning: { main: '#a85a00', dark: '#874800', light: '#fff3dc', contrastText: '#fff' },
      grey: {
        200: '#E7E7E7',
        300: '#C4C4C4',
        A100: '#F9F9FC',
        A200: '#9C9FA3',
        A400: '#5F6165',
        A700: '#D3D3D3',
      },
    },
    typography: { fontFamily: 'var(--font)', ...Object.fromEntries(typography) },
    components: {
      MuiButton: { styleOverrides: { sizeLarge: { height: 50 } } },
    },
  });
}

export const theme = createKitTheme();
