import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { balanceOf } from '../../money/wallet.ts';
import { sendCode, verifyCode } from '../../outbox.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { assertDeletable, deleteAccount } from '../../world/deletion.ts';

const CODE_LENGTH = 5;

const purposeOf = ({ id }: { id: number }) => `deletion ${id}`;

export const deletion = new Hono<Env>()
  .post('/user/delete/askVerificationForDelete', signedIn, (c) => {
    const { account } = c.var;
    const { cellphone, email, emailVerified } = account;
    assertDeletable(account);
    if (cellphone) {
      sendCode(purposeOf(account), cellphone, CODE_LENGTH);
      return c.json({ status: 'VERIFICATION_SENT_SMS' });
    }
    if (emailVerified) {
      sendCode(purposeOf(account), email, CODE_LENGTH);
      return c.json({ status: 'VERIFICATION_SENT_EMAIL' });
    }
    // Without a phone number or a verified email address, no code can be sent.
    deleteAccount(account);
    return c.json({ status: 'DELETING' });
  })

  .post('/user/delete/verifyAndDeleteUser', signedIn, (c) => {
    const { account } = c.var;
    const { userId, verificationCode } = fieldsOf<{ userId: number; verificationCode: string }>(c.var.body);
    if (userId !== account.id) refuse(403, 'USER_NOT_AUTHORIZED');
    assertDeletable(account);
    verifyCode(purposeOf(account), verificationCode);
    deleteAccount(account);
    return emptyResponse(c);
  })

  /** Deletes the account without a code, provided that the wallet is empty. */
  .delete('/delete', signedIn, (c) => {
    const { account } = c.var;
    if (balanceOf(account).available > 0) refuse(409, 'MoneyOnWallet');
    deleteAccount(account);
    return emptyResponse(c);
  });
