import { type Context, Hono } from 'hono';
import { type Env, emptyResponse } from '../../http.ts';
import { pageOf } from '../../paging.ts';
import { matches } from '../../plainText.ts';
import type { Account } from '../../seeds/accounts.ts';
import { fullName, relationShape } from '../../shapes/people.ts';
import { pictureOf } from '../../shapes/pictures.ts';
import { signedIn } from '../../signedIn.ts';
import {
  contactBetween,
  contactsOf,
  dropSuggestion,
  isVisibleTo,
  removeContact,
  requestsOf,
  suggestionsFor,
  withdrawContactRequest,
} from '../../world/contacts.ts';
import { findAccount } from '../../world/find.ts';
import { trustOf } from '../../world/missions.ts';

const PAGE_SIZE = 20;

const contactShapeFor = (viewer: Account) => (person: Account) => ({
  userId: person.id,
  name: person.name,
  surname: person.surname,
  imagePath: pictureOf(person),
  trust: trustOf(person),
  relationId: contactBetween(viewer, person)?.id ?? null,
  relation: relationShape(viewer, person),
  ...(isVisibleTo(person, 'privacyProfile', viewer) && {
    social: { facebook: Boolean(person.facebookId), google: Boolean(person.googleId) },
  }),
});

/** The first people of a list, as many as the query parameter says, and the total count. */
function firstOf(c: Context, parameter: string, viewer: Account, people: Account[]) {
  const size = Number(c.req.query(parameter)) || 0;
  return { people: people.slice(0, size).map(contactShapeFor(viewer)), count: people.length };
}

export const contactLists = new Hono<Env>()
  .get('/social/v2/contacts', signedIn, (c) => {
    const { account } = c.var;
    const { received, sent } = requestsOf(account);
    const contacts = firstOf(c, 'showedContactsSize', account, contactsOf(account));
    const suggested = firstOf(c, 'peopleMayKnowSize', account, suggestionsFor(account));
    const incoming = firstOf(c, 'incomingRequestsSize', account, received);
    const sentRequests = firstOf(c, 'requestsSentSize', account, sent);
    return c.json({
      myContacts: { contacts: contacts.people, count: contacts.count },
      peopleMayKnows: { contacts: suggested.people, count: suggested.count },
      incomingRequests: { requests: incoming.people, count: incoming.count },
      sentRequests: { requests: sentRequests.people, count: sentRequests.count },
    });
  })
  .get('/social/incomingRequests', signedIn, (c) => {
    const { account } = c.var;
    return c.json({
      requests: pageOf(c, requestsOf(account).received, PAGE_SIZE).map(contactShapeFor(account)),
    });
  })
  .get('/social/requestsSent', signedIn, (c) => {
    const { account } = c.var;
    return c.json({ requests: pageOf(c, requestsOf(account).sent, PAGE_SIZE).map(contactShapeFor(account)) });
  })
  .get('/social/peopleMayKnow', signedIn, (c) => {
    const { account } = c.var;
    return c.json({ contacts: pageOf(c, suggestionsFor(account), PAGE_SIZE).map(contactShapeFor(account)) });
  })
  .get('/social/v2/showContacts', signedIn, (c) => {
    const { account } = c.var;
    return c.json(pageOf(c, contactsOf(account), PAGE_SIZE).map(contactShapeFor(account)));
  })
  .get('/social/searchContacts', signedIn, (c) => {
    const { account } = c.var;
    const matchingContacts = contactsOf(account).filter((one) => matches(fullName(one), c.req.query('q')));
    return c.json(pageOf(c, matchingContacts, PAGE_SIZE).map(contactShapeFor(account)));
  })
  .get('/getSocialButtonsStatus', signedIn, (c) => {
    const { googleId, facebookId } = c.var.account;
    return c.json({ google: Boolean(googleId), facebook: Boolean(facebookId) });
  })

  .delete('/social/deleteContactRequest/:id', signedIn, (c) => {
    withdrawContactRequest(c.var.account, findAccount(c.req.param('id')));
    return emptyResponse(c);
  })
  .delete('/social/deleteSuggestedContact/:id', signedIn, (c) => {
    dropSuggestion(c.var.account, findAccount(c.req.param('id')));
    return emptyResponse(c);
  })
  .delete('/social/deleteContact/:id', signedIn, (c) => {
    removeContact(c.var.account, findAccount(c.req.param('id')));
    return emptyResponse(c);
  });
