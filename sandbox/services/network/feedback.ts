import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../../env.ts';
import { refuse } from '../../refuse.ts';
import { signedInBare } from '../../signedIn.ts';
import { state } from '../../state.ts';

interface Feedback {
  sharingPostId: number;
  serviceId: number;
  action: 'quit' | 'refund';
  questions: { questionsTag: string; response: unknown }[];
}

/** Why somebody has left a group, or wants a share back. */
export const feedback = new Hono<Env>().post('/feedback/save_feedback', signedInBare, (c) => {
  const { action, questions } = fieldsOf<Feedback>(c.var.body);
  if (!action || !Array.isArray(questions)) refuse(400, 'MISSING_DATA');
  state.groupFeedback.push({ accountId: c.var.account.id, feedback: c.var.body });
  return done(c);
});
