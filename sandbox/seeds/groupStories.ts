/*
 * Describes groups as compact stories and expands them into flat lists of groups, memberships,
 * invites and secrets. A story nests people, secret and invited accounts under their group and
 * states only what differs from the defaults; the expansion turns this nesting into separate
 * records that refer to the group. Stories from this module come first, followed by those of six
 * other modules, and all go through the same loop. Group ids are fixed by the stories, whereas ids
 * of memberships and invites depend on how many came before, so the order of stories and people
 * matters.
 */
import { CUSTOM_PLAN } from './catalogue.ts';
import { experienceStories } from './experienceStories.ts';
import type { Group, GroupRecords, Membership, Secret } from './groups.ts';
import { moneyStories } from './moneyStories.ts';
import { newGroup, newMembership, newSecret } from './newGroup.ts';
import { offerStories } from './offerStories.ts';
import { payoutStories } from './payoutStories.ts';
import { CARLA, MARCO, OLIVIA, PAOLO, SOFIA, UGO, VERA } from './personIds.ts';
import { referralStories } from './referralStories.ts';
import { storyIds } from './storyIds.ts';
import { daysAgo, inDays } from './time.ts';
import { trustStories } from './trustStories.ts';

/**
 * One group with everything that hangs on it. The module for live lessons imports this type while
 * its stories are imported here; as that import is type-only, it vanishes at run time and creates
 * no cycle.
 */
export interface Story {
  /**
   * The five picked fields are compulsory, and the others are overrides for `newGroup`. Stories
   * with the custom plan also give their own `totalSlots` and `price`. `closedAt` may lie ahead,
   * for a group that is still running but about to close, or in the past. Where a group closes
   * with its last member, keep it equal to that member's `expiresAt`: both are 18 days ahead in
   * `ownSuspended`, and 21 in `ofCarla`.
   */
  group: Partial<Group> & Pick<Group, 'id' | 'ownerId' | 'planId' | 'title' | 'description'>;
  /** Current, former and future members. A number is the account id of a regular member. */
  people?: (number | ({ accountId: number } & Partial<Membership>))[];
  /**
   * An empty object isn't the same as none: `{}` gives the group a secret without overrides, while
   * omitting the field leaves it without a secret record. Verdicts are keyed by account id, and in
   * the stories below each key is also one of the group's people.
   */
  secret?: Partial<Secret>;
  /**
   * Account ids that get an invite but no membership. Someone who is already in the group belongs
   * in `people` instead.
   */
  invited?: number[];
}

/**
 * A function instead of a constant, so that relative dates are worked out anew, and new objects
 * created, on each call. Many memberships span whole periods of 30 days: in `joined`, Marco's runs
 * from 44 days ago to 16 days ahead, which makes 60, and the other one 20 + 10 = 30. Change both
 * ends together to preserve this. The status 'ended' doesn't imply that access is over: in
 * `leaving` the membership still has 9 days to run, while in `left` it expired 30 days ago.
 */
const stories = (): Story[] => [
  {
    group: {
      id: storyIds.freeSlots,
      ownerId: 210_001,
      planId: 22,
      title: 'Netflix Premium, due posti liberi',
      description:
        'Quattro schermi in Ultra HD. Ognuno ha il suo profilo; rispondo in chat entro un quarto d’ora, di sera più in fretta.',
    },
    people: [210_010],
    secret: { verdicts: { 210010: { status: 'VALID', at: daysAgo(12) } } },
  },
  {
    group: {
      id: storyIds.full,
      ownerId: 210_009,
      planId: 32,
      title: 'Spotify Family al completo',
      description: 'Siamo in sei e ci troviamo bene. Se si libera un posto riapro le richieste.',
    },
    people: [210_001, 210_002, 210_011, 210_012, 210_005],
    secret: { verdicts: { 210002: { status: 'VALID', at: daysAgo(9) } } },
  },
  {
    group: {
      id: storyIds.suspended,
      ownerId: 210_003,
      planId: 41,
      title: 'Disney+ Premium',
      description: 'Chiudo il gruppo a fine mese perché cambio abbonamento.',
      closedAt: inDays(12),
    },
    people: [210_013, 210_014],
  },
  {
    group: {
      id: storyIds.closed,
      ownerId: 210_011,
      planId: 101,
      title: 'Audible a metà',
      description: 'Gruppo terminato: grazie a tutti!',
      closedAt: daysAgo(20),
    },
    people: [{ accountId: 210_006, status: 'ended', joinedAt: daysAgo(140), expiresAt: daysAgo(20) }],
  },
  {
    group: {
      id: storyIds.custom,
      ownerId: 210_002,
      planId: CUSTOM_PLAN,
      title: 'Corso di fotografia online',
      description:
        'Scuola di fotografia con lezioni registrate e una diretta al mese. Il contratto permette fino a cinque persone.',
      totalSlots: 4,
      price: 625,
      image: 'covers/photography.svg',
    },
    people: [210_015],
  },
  {
    group: {
      id: storyIds.pending,
      ownerId: 210_004,
      planId: 61,
      title: 'YouTube Premium Family',
      description: 'Accetto le richieste la sera. Serve un account Google.',
    },
    people: [210_016, { accountId: MARCO, status: 'pending' }],
  },
  {
    group: {
      id: storyIds.toPay,
      ownerId: 210_012,
      planId: 71,
      title: 'Apple Music Family',
      description: 'Invito subito dopo il pagamento della prima quota.',
    },
    people: [210_003, 210_007, { accountId: MARCO, status: 'inside' }],
    secret: {},
  },
  {
    group: {
      id: storyIds.joined,
      ownerId: OLIVIA,
      planId: 22,
      title: 'Netflix di casa Rinaldi',
      description: 'Profili con il nome di ciascuno. Per qualsiasi cosa scrivetemi in chat.',
    },
    people: [
      { accountId: MARCO, joinedAt: daysAgo(44), expiresAt: inDays(16) },
      { accountId: 210_013, joinedAt: daysAgo(20), expiresAt: inDays(10) },
    ],
    secret: { verdicts: { 210013: { status: 'VALID', at: daysAgo(8) } } },
  },
  {
    group: {
      id: storyIds.requestsWaiting,
      ownerId: OLIVIA,
      planId: 41,
      title: 'Disney+ per la famiglia',
      description: 'Profilo bambini già pronto. Accetto chi risponde ai messaggi!',
    },
    people: [
      210_008,
      { accountId: 210_005, status: 'pending', askedAt: daysAgo(0.1) },
      { accountId: 210_014, status: 'pending', askedAt: daysAgo(1) },
    ],
    secret: { verdicts: { 210008: { status: 'WRONG', at: daysAgo(2) } } },
  },
  {
    group: {
      id: storyIds.vaultEmpty,
      ownerId: OLIVIA,
      planId: 131,
      title: 'Dropbox, spazio per cinque',
      description: 'Cartelle private e backup delle foto.',
    },
    people: [210_010, 210_002],
  },
  {
    group: {
      id: storyIds.invited,
      ownerId: 210_006,
      planId: 51,
      title: 'Prime Video tra amici',
      description: 'Tre schermi, tre amici.',
      isPublic: false,
    },
    people: [210_004],
    invited: [VERA],
    secret: {},
  },
  {
    group: {
      id: storyIds.experience,
      ownerId: 210_007,
      planId: CUSTOM_PLAN,
      title: 'Pasta fresca in diretta',
      description:
        'Quattro lezioni di cucina in videochiamata: tagliatelle, tortellini, gnocchi e sughi. La lista della spesa arriva il giorno prima.',
      totalSlots: 8,
      price: 2400,
      image: 'experiences/cooking.svg',
      lessons: 4,
    },
    people: [210_001, 210_009, 210_012],
  },
  {
    group: {
      id: storyIds.experienceJoined,
      ownerId: 210_016,
      planId: CUSTOM_PLAN,
      title: 'Chitarra da zero',
      description: 'Sei incontri di gruppo per suonare le prime canzoni. Basta una chitarra qualunque.',
      totalSlots: 6,
      price: 3000,
      image: 'experiences/guitar.svg',
      lessons: 6,
    },
    people: [210_002, MARCO],
  },
  {
    group: {
      id: storyIds.toRenew,
      ownerId: 210_015,
      planId: 111,
      title: 'NordVPN, sei dispositivi',
      description: 'Rinnovo manuale ogni mese.',
    },
    people: [210_011, { accountId: MARCO, joinedAt: daysAgo(62), expiresAt: daysAgo(1) }],
    secret: { verdicts: { 210011: { status: 'VALID', at: daysAgo(7) } } },
  },
  {
    group: {
      id: storyIds.leaving,
      ownerId: 210_016,
      planId: 131,
      title: 'Dropbox Family condiviso',
      description: 'Due terabyte in tutto, cartelle separate.',
    },
    people: [210_006, { accountId: MARCO, status: 'ended', joinedAt: daysAgo(81), expiresAt: inDays(9) }],
    secret: {},
  },
  {
    group: {
      id: storyIds.left,
      ownerId: 210_008,
      planId: 141,
      title: 'Documentari per curiosi',
      description: 'CuriosityStream, tre profili.',
      price: 190,
    },
    people: [210_012, { accountId: MARCO, status: 'ended', joinedAt: daysAgo(120), expiresAt: daysAgo(30) }],
  },
  {
    group: {
      id: storyIds.kicked,
      ownerId: 210_010,
      planId: 151,
      title: 'NOW Sport, uno schermo',
      description: 'Cerco una persona che paghi puntuale.',
    },
    people: [{ accountId: MARCO, status: 'kicked', joinedAt: daysAgo(90), expiresAt: daysAgo(29) }],
  },
  {
    group: {
      id: storyIds.toConfirm,
      ownerId: 210_013,
      planId: 101,
      title: 'Audible, un posto',
      description: 'Un audiolibro al mese per ciascuno.',
    },
    people: [{ accountId: MARCO, status: 'inside' }],
  },
  {
    group: {
      id: storyIds.submitted,
      ownerId: 210_014,
      planId: 121,
      title: 'Kaspersky Plus annuale',
      description: 'Licenza per cinque dispositivi, valida un anno.',
    },
    people: [210_007, { accountId: MARCO, status: 'inside' }],
  },
  {
    group: {
      id: storyIds.hidden,
      ownerId: 210_005,
      planId: 61,
      title: 'YouTube senza pubblicità',
      description: 'Al momento non accetto altre richieste.',
      isHidden: true,
    },
    people: [210_009],
  },
  {
    group: {
      id: storyIds.private,
      ownerId: OLIVIA,
      planId: 81,
      title: 'Nintendo con i cugini',
      description: 'Solo per chi conosco.',
      isPublic: false,
    },
    people: [210_015, 210_003],
    secret: {},
  },
  {
    group: {
      id: storyIds.unverified,
      ownerId: OLIVIA,
      planId: CUSTOM_PLAN,
      title: 'Rivista di architettura digitale',
      description: 'Tutti i numeri degli ultimi dieci anni.',
      totalSlots: 3,
      price: 350,
      isVerified: false,
      createdAt: daysAgo(1),
      image: 'covers/magazine.svg',
    },
  },
  {
    group: {
      id: storyIds.ownSuspended,
      ownerId: OLIVIA,
      planId: 51,
      title: 'Prime Video in chiusura',
      description: 'Il gruppo chiude quando scade l’ultima quota.',
      closedAt: inDays(18),
    },
    people: [{ accountId: 210_012, joinedAt: daysAgo(42), expiresAt: inDays(18) }],
  },
  {
    group: {
      id: storyIds.ownClosed,
      ownerId: OLIVIA,
      planId: 42,
      title: 'Disney+ dello scorso anno',
      description: 'Terminato.',
      closedAt: daysAgo(75),
      createdAt: daysAgo(450),
    },
  },
  {
    group: {
      id: storyIds.ofPaolo,
      ownerId: PAOLO,
      planId: 91,
      title: 'Office 365 di Paolo',
      description: 'Tutti i programmi e un tera di spazio.',
    },
    people: [210_001],
  },
  {
    group: {
      id: storyIds.ofUgo,
      ownerId: UGO,
      planId: 21,
      title: 'Netflix Standard, un posto',
      description: 'Due schermi in Full HD.',
    },
  },
  {
    group: {
      id: storyIds.ofCarla,
      ownerId: CARLA,
      planId: 22,
      title: 'Netflix en casa',
      description: 'Cuatro pantallas para cuatro amigos.',
      marketCountry: 'MX',
      price: 7900,
      closedAt: inDays(21),
    },
    people: [
      { accountId: 211_001, status: 'ended', joinedAt: daysAgo(130), expiresAt: daysAgo(10) },
      { accountId: 211_002, joinedAt: daysAgo(69), expiresAt: inDays(21) },
    ],
  },
  {
    group: {
      id: storyIds.free,
      ownerId: 210_004,
      planId: 91,
      title: 'Office 365, posto in regalo',
      description: 'Ho un posto che non uso: lo regalo a chi studia.',
      price: 0,
    },
    people: [210_014],
  },
  {
    group: {
      id: storyIds.unnamed,
      ownerId: OLIVIA,
      planId: 32,
      title: 'Spotify Family',
      description: 'Serve lo stesso indirizzo per tutti.',
    },
    people: [210_002],
  },
  {
    group: {
      id: storyIds.toMigrate,
      ownerId: SOFIA,
      planId: 21,
      title: 'Netflix di Sofia',
      description: 'Due schermi in Full HD.',
    },
    people: [210_001],
    secret: {},
  },
  {
    group: {
      id: storyIds.toRemind,
      ownerId: OLIVIA,
      planId: 71,
      title: 'Apple Music tra colleghi',
      description: 'Ognuno paga la sua quota a inizio mese.',
    },
    people: [210_007, { accountId: MARCO, joinedAt: daysAgo(64), expiresAt: daysAgo(3), renewsByHand: true }],
    secret: {},
  },
  {
    group: {
      id: storyIds.markup,
      ownerId: 210_013,
      planId: CUSTOM_PLAN,
      title: '<2>a</2> & <b>',
      description: 'Un corso di HTML: <strong>tre</strong> persone & io.',
      totalSlots: 3,
      price: 400,
    },
  },
];

/**
 * Expands all stories in a single pass, handling the group first, then its secret, its people and
 * its invites. Nothing is kept between calls, so each call starts numbering afresh.
 */
export function groupStories(): GroupRecords {
  // The lengths of these lists double as counters for new ids, so records may only be appended
  // while the loop runs. Removing one would make a later record reuse an id.
  const records: GroupRecords = { groups: [], memberships: [], invites: [], secrets: [] };
  // The defaults let stories without people or invites, such as `ofUgo`, skip the inner loops.
  // `secret` has no default because its absence carries meaning. A story with two people added to
  // the local list raises the membership ids of all later stories by two, including those from
  // other modules.
  for (const { group: overrides, people = [], secret, invited = [] } of [
    ...stories(),
    ...moneyStories(),
    ...payoutStories(),
    ...offerStories(),
    ...trustStories(),
    ...referralStories(),
    ...experienceStories(),
  ]) {
    // Has to come before the rest, since secrets and memberships are built from the finished group
    // and not from the overrides. Nothing here checks for duplicates, so each story needs a group
    // id of its own.
    const group = newGroup(overrides);
    records.groups.push(group);
    // Tests for presence, not content: `{}` is truthy and passes.
    if (secret) records.secrets.push(newSecret(group, secret));
    for (const person of people) {
      // Brings both notations into one form. A bare 210_010 leaves `membership` empty, so the
      // defaults for a regular member apply; `{ accountId: MARCO, status: 'pending' }` leaves `{
      // status: 'pending' }` as overrides.
      const { accountId, ...membership } = typeof person === 'number' ? { accountId: person } : person;
      // Counts across all stories, not per group. The only member of the first story gets 500001,
      // and the five of the second get 500002 to 500006. Chat greetings are picked by membership
      // id modulo 4, so shifted ids change those texts too.
      const id = 500_001 + records.memberships.length;
      // Pending, ended and kicked people get a record as well, so the number of a group's
      // memberships isn't the number of occupied slots.
      records.memberships.push(newMembership(group, accountId, id, membership));
    }
    for (const accountId of invited) {
      // Invites have a counter of their own, so adding people doesn't shift their ids. The first
      // one, for Vera, gets 600001. The two ranges stay apart up to 100,000 memberships.
      const id = 600_001 + records.invites.length;
      // Relation and date are the same for all invites, as a story gives nothing but the account
      // id.
      records.invites.push({ id, groupId: group.id, accountId, relation: 'FRIEND', createdAt: daysAgo(1) });
    }
  }
  return records;
}
