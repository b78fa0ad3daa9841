import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { refuse } from '../refuse.ts';
import { state } from '../state.ts';
import { endGroup } from '../world/closing.ts';
import { findAccount } from '../world/find.ts';
import { statusOfGroup } from '../world/standing.ts';

const unapprovedGroups = () =>
  state.groups.filter((group) => statusOfGroup(group) === 'pending_verification');

/** Approval of new custom groups. Searches show only approved groups. */
export const newGroupControl = new Hono<Env>()
  .get('/newGroups', (c) =>
    c.json(
      unapprovedGroups().map(({ id, title, description, ownerId }) => {
        return { id, title, description, email: findAccount(ownerId).email };
      }),
    ),
  )
  .post('/newGroups', async (c) => {
    const { id, isApproved = true } = fieldsOf<{ id: number; isApproved: boolean }>(await c.req.json());
    const group = unapprovedGroups().find((one) => one.id === id) ?? refuse(404, 'GROUP_NOT_FOUND');
    if (isApproved) group.isVerified = true;
    else endGroup(group);
    return emptyResponse(c);
  });
