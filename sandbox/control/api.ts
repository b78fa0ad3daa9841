/*
 * Shows and changes the sandbox's state over HTTP. The routers of the separate topics are mounted
 * at the root, so their paths share one namespace with the paths defined here. Handlers here
 * mostly read or write the shared `state`, which takes effect on later requests: a fault added
 * here, for example, waits in `state.faults` until `takeFault` finds that a request matches it.
 */
import { Hono } from 'hono';
import { dropConnections } from '../chat/rooms.ts';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { refuse } from '../refuse.ts';
import { SEED_PASSWORD } from '../seeds/accounts.ts';
import type { Fault } from '../seeds/control.ts';
import { resetState, state } from '../state.ts';
import { findAccount } from '../world/find.ts';
import { campaignControl } from './campaigns.ts';
import { caseControl } from './cases.ts';
import { chatControl } from './chat.ts';
import { addCrowd, addFriends } from './crowd.ts';
import { guestControl } from './guests.ts';
import { moneyControl } from './money.ts';
import { newGroupControl } from './newGroups.ts';
import { payoutControl } from './payouts.ts';
import { proofControl } from './proofs.ts';
import { pushControl } from './push.ts';
import { maskedRequests } from './requests.ts';
import { rewardControl } from './rewards.ts';
import { supportControl } from './support.ts';
import { thirdPartyControl } from './thirdParty.ts';

export const controlApi = new Hono<Env>()
  .route('/', caseControl)
  .route('/', campaignControl)
  .route('/', moneyControl)
  .route('/', payoutControl)
  .route('/', newGroupControl)
  .route('/', proofControl)
  .route('/', chatControl)
  .route('/', supportControl)
  .route('/', thirdPartyControl)
  .route('/', guestControl)
  .route('/', pushControl)
  .route('/', rewardControl)
  .post('/reset', (c) => {
    // Open connections are kept in a set in rooms.ts and not in `state`, so they are closed
    // separately.
    dropConnections();
    resetState();
    return emptyResponse(c);
  })
  /** Adds 500 groups, or as many as the query parameter `size` says. */
  .post('/crowd', (c) => {
    // A missing, zero or non-numeric size becomes 500, and 9000 is cut to 5000. A negative size
    // adds nothing.
    addCrowd(Math.min(5000, Number(c.req.query('size')) || 500));
    return emptyResponse(c);
  })
  .post('/friends', (c) => {
    addFriends(findAccount(200_101), 500);
    return emptyResponse(c);
  })
  .get('/outbox', (c) => c.json(state.outbox))
  .get('/requests', (c) => c.json(maskedRequests(c.req.query('path'))))
  .get('/missing', (c) => c.json(state.missing))
  .get('/accounts', (c) =>
    c.json({
      password: SEED_PASSWORD,
      accounts: state.accounts
        .filter(({ about }) => about)
        .map(({ name, surname, email, about }) => ({ name: `${name} ${surname}`, email, about })),
    }),
  )

  .get('/settings', (c) => c.json(state.configurations))
  .post('/settings', async (c) => {
    const { name, value } = fieldsOf<{ name: string; value: string }>(await c.req.json());
    // An empty string is a valid value, so only undefined counts as missing.
    if (!name || value === undefined) refuse(400, 'A remote setting has a name and a value');
    state.configurations[name] = value;
    return emptyResponse(c);
  })

  .get('/faults', (c) => c.json(state.faults))
  .delete('/faults', (c) => {
    state.faults = [];
    return emptyResponse(c);
  })
  .post('/faults', async (c) => {
    const fault: Partial<Fault> = await c.req.json();
    const { path, status, body, delay, drop, lose, twice, times = 1 } = fault;
    if (!path?.startsWith('/'))
      refuse(400, 'A fault needs the path that it meets, such as "/mv-ums/ums/auth"');
    // A `Response` can't be built with a status outside this range. The negated form also refuses
    // values that aren't numbers.
    if (status !== undefined && !(status >= 200 && status <= 599))
      refuse(400, 'The status must be 200 to 599');
    // A body alone is enough and is then sent with status 200. Even null counts as a body, as only
    // undefined means none.
    if (!status && body === undefined && !delay && !drop && !lose && !twice)
      refuse(400, 'A fault needs a status, a delay, drop, lose or twice');
    // `times` is written after the spread so that the default of 1 is stored. With undefined, the
    // countdown in `takeFault` would give NaN, and the fault would never be removed.
    state.faults.push({ ...fault, path, times });
    return emptyResponse(c);
  });
