import { Hono } from 'hono';
import { limitAttempts } from '../../attempts.ts';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { newLinkSecret, sendMail } from '../../outbox.ts';
import { refuse } from '../../refuse.ts';
import { HOUR } from '../../seeds/time.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { setPassword } from '../../world/setPassword.ts';
import { assertGoodPassword } from './passwordRules.ts';

/** A link to the app, at the origin of the current request. */
const linkTo = (requestUrl: string, path: string, query: Record<string, string>): string =>
  new URL(`${path}?${new URLSearchParams(query)}`, requestUrl).href;

export function sendVerificationMail(email: string, requestUrl: string): void {
  const secret = newLinkSecret();
  state.emailLinks[secret] = { email };
  const link = linkTo(requestUrl, '/verify-email', { email, verify_token: secret });
  sendMail(email, 'Confirm your email address', 'Open the link to confirm that this address is yours.', link);
}

interface PasswordReset {
  email: string;
  password: string;
  password_confirmation: string;
  token: string;
}

export const emailLinks = new Hono<Env>()
  .post('/sendPasswordResetEmail', (c) => {
    const email = String(c.var.body).trim().toLowerCase();
    limitAttempts(`reset ${email}`, { allowed: 5, minutes: 24 * 60, message: 'MAX_ATTEMPTS_EXCEEDED' });
    // The response is the same for unknown addresses, so as not to reveal who has an account.
    if (state.accounts.some((one) => one.email === email)) {
      const secret = newLinkSecret();
      state.passwordLinks[secret] = { email, expiresAt: Date.now() + HOUR };
      const link = linkTo(c.req.url, '/reset-password', { email, token: secret });
      sendMail(
        email,
        'Choose a new password',
        'Open the link within an hour to choose a new password.',
        link,
      );
    }
    return emptyResponse(c);
  })

  .post('/resetPassword', (c) => {
    const input = fieldsOf<PasswordReset>(c.var.body);
    const { token = '', password = '' } = input;
    const link = state.passwordLinks[token];
    const account = state.accounts.find((one) => one.email === link?.email);
    if (!link || !account || link.email !== input.email?.trim().toLowerCase()) {
      refuse(400, 'RESET_PASSWORD_NOT_PRESENT');
    }
    if (link.expiresAt < Date.now()) refuse(400, 'LINK_EXPIRED_EXCEPTION');
    assertGoodPassword(password);
    if (password !== input.password_confirmation) refuse(400, 'The passwords differ');
    setPassword(account, password);
    return emptyResponse(c);
  })

  .post('/resendVerificationEmail', signedIn, (c) => {
    const { email, emailVerified } = c.var.account;
    if (emailVerified) refuse(400, 'EMAIL_ALREADY_VERIFIED');
    limitAttempts(`verify ${email}`, { allowed: 5, minutes: 60, message: 'too_many_request' });
    sendVerificationMail(email, c.req.url);
    return emptyResponse(c);
  })

  .post('/user/verifyEmail', (c) => {
    const { email, verificationToken = '' } = fieldsOf<{ email: string; verificationToken: string }>(
      c.var.body,
    );
    const link = state.emailLinks[verificationToken];
    const account = state.accounts.find((one) => one.email === link?.email);
    if (!account || link?.email !== email?.trim().toLowerCase()) refuse(400, 'INVALID_VERIFICATION_TOKEN');
    account.emailVerified = true;
    return emptyResponse(c);
  });
