/**
 * The calls that only ask although they travel as POST, as what they ask about goes into their body. Whoever adds another
 * names it here: everything else that is sent counts as a change, which nobody repeats.
 */
const QUESTIONS =
  /\/(advertising\/getBanner|checkIfPosMustBeHidden|rating\/findByAdminIds|secrets\/getStatus|tokens\/(payment|renew)|verified)$/;

/** Whether a request leaves everything as it was, so that it can be sent as often as it takes. */
export const isReadRequest = (address: string, method = 'GET'): boolean =>
  method === 'GET' || QUESTIONS.test(address);
