import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { DIGITS, sendCode, verifyCode } from '../../outbox.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { settingsOf } from '../../world/settingsOf.ts';

const isTaken = (number: string): boolean => state.accounts.some((one) => one.cellphone === number);

/**
 * Refuses to replace a phone number. Codes for the bank account are sent to it, so a stolen session must not
 * change it.
 */
function assertNoCellphone({ cellphone }: Account): void {
  if (cellphone) refuse(400, 'VerifiedData');
}

export const cellphone = new Hono<Env>()
  /** Members need a phone number before they can request a refund. */
  .get('/canCollectCellphoneBeforeRefund', signedIn, (c) => c.json(!c.var.account.cellphone))

  .post('/sendCellphoneVerificationCode', signedIn, (c) => {
    const { cellphone: number = '', whatsappPermission } = fieldsOf<{
      cellphone: string;
      whatsappPermission: boolean;
    }>(c.var.body);
    if (!c.var.account.emailVerified) {
      refuse(400, 'USER_EMAIL_NOT_VERIFIED_YET');
    }
    if (!/^\+\d{7,15}$/.test(number)) refuse(400, 'INVALID_CELLPHONE');
    if (isTaken(number)) refuse(400, 'ALREADY_VERIFIED');
    assertNoCellphone(c.var.account);
    settingsOf(c.var.account).notify.whatsapp = whatsappPermission ? 1 : 0;
    sendCode(`phone ${c.var.account.id} ${number}`, number, 4, DIGITS);
    return emptyResponse(c);
  })

  .post('/checkCellphoneVerificationCode', signedIn, (c) => {
    const { cellphone: number = '', code } = fieldsOf<{ cellphone: string; code: string }>(c.var.body);
    // Another account may have verified the number since the code was sent.
    if (isTaken(number)) refuse(400, 'alreadyVerified');
    assertNoCellphone(c.var.account);
    verifyCode(`phone ${c.var.account.id} ${number}`, code);
    c.var.account.cellphone = number;
    return emptyResponse(c);
  });
