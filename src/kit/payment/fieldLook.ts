import { tokenValue } from '../theme';

/** Inside the provider's frames no style sheet of ours holds. */
export const fieldLook = () => ({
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
