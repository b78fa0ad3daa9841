import { type Context, Hono } from 'hono';
import { type Env, emptyResponse } from '../../http.ts';
import { pageOf } from '../../paging.ts';
import { matches } from '../../plainText.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import { faceShape, fullName, personHit } from '../../shapes/people.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { phoneBookOf } from '../../world/addressBook.ts';
import { addContact, contactsOf } from '../../world/contacts.ts';
import { findGroup, findUser } from '../../world/find.ts';
import { isInvitable } from '../../world/invitations.ts';
import { readRelation } from '../../world/relation.ts';

/** Contacts who can join the group, and are neither members nor invited yet. */
function invitableContacts(c: Context, account: Account): Account[] {
  const group = findGroup(c.req.query('sharingPostId'));
  return contactsOf(account)
    .filter((one) => isInvitable(one, group, account))
    .filter((one) => matches(fullName(one), c.req.query('q')));
}

export const people = new Hono<Env>()
  .get('/social/showInvitableContacts', signedIn, (c) =>
    c.json(pageOf(c, invitableContacts(c, c.var.account)).map(faceShape)),
  )
  .get('/social/searchInInvitableContacts', signedIn, (c) =>
    c.json(pageOf(c, invitableContacts(c, c.var.account)).map(faceShape)),
  )

  .post('/createRelations', signedIn, (c) => {
    const { body } = c.var;
    if (!Array.isArray(body)) refuse(400, 'INVALID_RELATIONS');
    for (const { friendId, relation } of body) {
      addContact(c.var.account, findUser(friendId), readRelation(relation));
    }
    return emptyResponse(c);
  })

  .get('/peopleNetwork/peopleSearch', signedIn, (c) => {
    const { account } = c.var;
    const contacts = contactsOf(account);
    const filter = c.req.query('filters') ?? 'platform_users';
    const market = c.req.query('marketCountry') || account.marketCountry;
    const others = state.accounts.filter((one) => one !== account && one.marketCountry === market);
    const peopleByFilter: Record<string, Account[]> = {
      contacts,
      phone_book: phoneBookOf(account),
      platform_users: others.filter((one) => !contacts.includes(one)),
    };
    const matchingPeople = (peopleByFilter[filter] ?? []).filter((one) =>
      matches(fullName(one), c.req.query('q')),
    );
    return c.json(pageOf(c, matchingPeople, 16).map((one) => personHit(one, account)));
  });
