import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { refuse } from '../refuse.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from '../world/find.ts';

const pendingProofs = () => state.proofs.filter(({ status }) => status === 'PENDING_VERIFICATION');

export const proofControl = new Hono<Env>()
  .get('/proofs', (c) =>
    c.json(
      pendingProofs().map(({ id, groupId, kind, what }) => {
        const { title, ownerId } = findGroup(groupId);
        return { id, kind, what, title, email: findAccount(ownerId).email };
      }),
    ),
  )
  .get('/proofs/:id', (c) => {
    const { file } = state.proofs.find(({ id }) => id === Number(c.req.param('id'))) ?? {};
    if (!file) return c.notFound();
    return c.body(file.stream(), 200, { 'Content-Type': file.type, 'X-Content-Type-Options': 'nosniff' });
  })
  .post('/proofs', async (c) => {
    const { id, isAccepted = true } = fieldsOf<{ id: number; isAccepted: boolean }>(await c.req.json());
    const proof = pendingProofs().find((one) => one.id === id) ?? refuse(404, 'PROOF_NOT_FOUND');
    proof.status = isAccepted ? 'ACCEPTED' : 'REFUSED';
    return emptyResponse(c);
  });
