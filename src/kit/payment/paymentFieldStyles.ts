import { tokenValue } from '../theme';

/** Styles of the provider's fields: the style sheets of the app don't apply inside its iframes. */
export const paymentFieldStyles = () => ({
  base: {
    lineHeight: '24px',
    fontFamily: 'Poppins, sans-serif',
    fontWeight: '400',
    fontSize: '16px',
    color: tokenValue('--black'),
    '::placeholder': { color: tokenValue('--text-faint') },
  },
  invalid: { color: tokenValue('--red') },
});
