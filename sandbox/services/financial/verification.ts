import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { assertPicture } from '../../uploads.ts';
import { payoutAccountOf, submitRequirement } from '../../world/verification.ts';

interface Details {
  firstName: string;
  lastName: string;
  birthday: string;
  address: string;
  city: string;
  postalCode: string;
  ssn: string | null;
}

const requirements = {
  IDENTITY_DOCUMENT: 'IDENTITY_DOCUMENT',
  ADDITIONAL_VERIFICATION: 'ADDITIONAL_DOCUMENT',
} as const;

export const verification = new Hono<Env>()
  .post('/v2/updatePersonalDetails', signedIn, (c) => {
    const { account, body } = c.var;
    const { ssn, ...details } = fieldsOf<Details>(body);
    const { firstName, lastName, birthday, address, city, postalCode } = details;
    const isComplete = firstName && lastName && address && city && postalCode;
    if (!isComplete || !/^\d{4}-\d{2}-\d{2}$/.test(birthday ?? '')) refuse(400, 'MISSING_DATA');
    const isAmerican = account.marketCountry === 'US';
    if (isAmerican ? !/^\d{4}$/.test(ssn ?? '') : ssn) refuse(400, 'INVALID_SSN');
    const payoutAccount = payoutAccountOf(account);
    if (payoutAccount.requirements.PERSONAL_DETAILS.status === 'VERIFIED') refuse(409, 'ALREADY_VERIFIED');
    Object.assign(payoutAccount.details, details, { ssnProvided: isAmerican });
    submitRequirement(account, 'PERSONAL_DETAILS');
    return emptyResponse(c);
  })

  /** The sandbox doesn't store the pictures. */
  .post('/v2/uploadDocument', signedIn, (c) => {
    const { account, body } = c.var;
    const { idempotencyId, purpose, documentType, file1, file2 } = fieldsOf<Record<string, unknown>>(body);
    const type = requirements[purpose as keyof typeof requirements];
    if (!idempotencyId || !type || (type === 'IDENTITY_DOCUMENT' && !documentType))
      refuse(400, 'MISSING_DATA');
    const upload = `${account.id} ${idempotencyId}`;
    if (state.documents.includes(upload)) return emptyResponse(c);
    assertPicture(file1);
    assertPicture(file2);
    if (payoutAccountOf(account).requirements[type].status !== 'UNVERIFIED')
      refuse(409, 'DOCUMENT_NOT_NEEDED');
    state.documents.push(upload);
    submitRequirement(account, type);
    return emptyResponse(c);
  });
