/**
 * The calls that only ask although they travel as POST, as what they ask about goes into their body. Whoever adds another
 * names it here: everything else that is sent counts as a change, which nobody repeats.
 */
const questions = [
  '/advertising/getBanner',
  '/checkIfPosMustBeHidden',
  '/rating/findByAdminIds',
  '/sharing/secrets/getStatus',
  '/tokens/payment',
  '/tokens/renew',
  '/verified',
];

/** Whether a request leaves everything as it was, so that it can be sent as often as it takes. */
export function isQuestion(address: string, method = 'GET'): boolean {
  const [path = ''] = address.split('?');
  return method === 'GET' || (method === 'POST' && questions.some((question) => path.endsWith(question)));
}
