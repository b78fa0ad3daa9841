import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { payoutAccountOf, submitRequirement } from '../../world/verification.ts';

/** Saves an address that the payment provider requires urgently. */
export const urgency = new Hono<Env>().post('/updateAccountForStripeUrgency', signedIn, (c) => {
  const { account, body } = c.var;
  const { address, city, postalCode } = fieldsOf<Record<string, string>>(body);
  if (!address || !city || !postalCode) refuse(400, 'MISSING_DATA');
  Object.assign(payoutAccountOf(account).details, { address, city, postalCode });
  submitRequirement(account, 'PERSONAL_DETAILS');
  return emptyResponse(c);
});
