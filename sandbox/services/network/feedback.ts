import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import type { GroupFeedback } from '../../seeds/feedback.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';

/** Reasons for leaving a group or requesting a refund. A second submission replaces the first. */
export const feedback = new Hono<Env>().post('/feedback/save_feedback', signedInWithBareToken, (c) => {
  const { sharingPostId, serviceId, action, questions } = fieldsOf<GroupFeedback>(c.var.body);
  if (!action || !Array.isArray(questions)) refuse(400, 'MISSING_DATA');
  const { id, planId } = findGroup(sharingPostId);
  if (serviceId !== undefined && serviceId !== planId) refuse(400, 'SERVICE_OF_ANOTHER_GROUP');
  const accountId = c.var.account.id;
  state.groupFeedback = state.groupFeedback.filter(
    (entry) =>
      entry.accountId !== accountId ||
      entry.feedback.sharingPostId !== id ||
      entry.feedback.action !== action,
  );
  state.groupFeedback.push({ accountId, feedback: { sharingPostId: id, serviceId, action, questions } });
  return emptyResponse(c);
});
