/*
 * Maps each mission name to the points it adds to or takes from a trust level and to the wording
 * shown for it. The table is plain data: it records neither who has fulfilled a mission nor how
 * that is found out, so a condition such as "3 friends" exists here merely as a name and a
 * sentence. One interface checks the shape of the entries, and the type of the names is derived
 * from the finished table. A new entry therefore extends the type by itself, and a renamed one
 * breaks the code that still uses the old name.
 */
import type { Texts } from './support.ts';

/**
 * Shape that the table below is checked against. An entry without points or wording, or with a
 * misspelt property, doesn't compile. Points may be negative: WHATSAPP_DISABLED has -2, the
 * counterpart of the 2 for ENABLE_WHATSAPP.
 */
interface Mission {
  /** Change of the trust level. */
  points: number;
  /**
   * The entries below list their wording as English, Spanish, Italian, Portuguese. Position alone
   * tells the languages apart, so swapping two strings shows users the wrong language without a
   * type error. Numbers are part of each sentence, with a decimal comma where the language needs
   * it: "2.5 stars" in English, "2,5" in the other three.
   */
  text: Texts;
}

/**
 * The first block holds steps a user completes, the second lasting good conduct, and the third
 * conduct that costs points. The first block adds up to 89 points and the second to 31, so 120 is
 * the most the table can give, while the third takes away up to 47. Some entries describe opposite
 * states, such as GOOD_PAYER with 7 and BAD_PAYER with -15: replacing one by the other moves the
 * level by 22. The wording of LOW_RATING also meets that of MEDIUM_RATING, and nothing in the
 * table makes the two exclude each other.
 */
export const missions = {
  VERIFY_EMAIL: {
    points: 10,
    text: [
      'Confirm your email address',
      'Confirma tu dirección de correo',
      'Conferma il tuo indirizzo email',
      'Confirma o teu endereço de email',
    ],
  },
  UPDATE_AVATAR: {
    points: 5,
    text: [
      'Add a profile picture',
      'Añade una foto de perfil',
      'Aggiungi una foto del profilo',
      'Adiciona uma foto de perfil',
    ],
  },
  UPDATE_ADDRESS: {
    points: 3,
    text: ['Add your address', 'Añade tu dirección', 'Aggiungi il tuo indirizzo', 'Adiciona a tua morada'],
  },
  VERIFIED_CELLPHONE: {
    points: 10,
    text: [
      'Verify your phone number',
      'Verifica tu número de teléfono',
      'Verifica il tuo numero di telefono',
      'Verifica o teu número de telefone',
    ],
  },
  CONNECT_FACEBOOK: {
    points: 5,
    text: [
      'Link your Facebook account',
      'Vincula tu cuenta de Facebook',
      'Collega il tuo account Facebook',
      'Associa a tua conta do Facebook',
    ],
  },
  CONNECT_GOOGLE: {
    points: 5,
    text: [
      'Link your Google account',
      'Vincula tu cuenta de Google',
      'Collega il tuo account Google',
      'Associa a tua conta do Google',
    ],
  },
  DOCUMENT_VERIFIED: {
    points: 10,
    text: [
      'Have your identity document verified',
      'Verifica tu documento de identidad',
      'Fai verificare il tuo documento d’identità',
      'Verifica o teu documento de identificação',
    ],
  },
  UPDATE_INTERESTS: {
    points: 2,
    text: [
      'Tell us what you like',
      'Cuéntanos qué te gusta',
      'Raccontaci cosa ti piace',
      'Diz-nos do que gostas',
    ],
  },
  FIRST_SHARING: {
    points: 10,
    text: [
      'Open your first group',
      'Crea tu primer grupo',
      'Crea il tuo primo gruppo',
      'Cria o teu primeiro grupo',
    ],
  },
  REFERRAL_THREE: {
    points: 3,
    text: ['Invite 3 friends', 'Invita a 3 amigos', 'Invita 3 amici', 'Convida 3 amigos'],
  },
  REFERRAL_TEN: {
    points: 5,
    text: ['Invite 10 friends', 'Invita a 10 amigos', 'Invita 10 amici', 'Convida 10 amigos'],
  },
  TWENTYFIVE_CONTACTS: {
    points: 3,
    text: ['Have 25 contacts', 'Ten 25 contactos', 'Raggiungi 25 contatti', 'Chega aos 25 contactos'],
  },
  TWO_HUNDRED_AND_FIFTY_CONTACTS: {
    points: 5,
    text: ['Have 250 contacts', 'Ten 250 contactos', 'Raggiungi 250 contatti', 'Chega aos 250 contactos'],
  },
  FIRST_RELATION: {
    points: 7,
    text: [
      'Join your first group',
      'Únete a tu primer grupo',
      'Entra nel tuo primo gruppo',
      'Entra no teu primeiro grupo',
    ],
  },
  ADD_FACEBOOK_CONTACTS: {
    points: 2,
    text: [
      'Find your Facebook friends',
      'Encuentra a tus amigos de Facebook',
      'Trova i tuoi amici di Facebook',
      'Encontra os teus amigos do Facebook',
    ],
  },
  ADD_GOOGLE_CONTACTS: {
    points: 2,
    text: [
      'Find your Google contacts',
      'Encuentra a tus contactos de Google',
      'Trova i tuoi contatti di Google',
      'Encontra os teus contactos do Google',
    ],
  },
  ENABLE_WHATSAPP: {
    points: 2,
    text: [
      'Let us write to you on WhatsApp',
      'Deja que te escribamos por WhatsApp',
      'Ricevi i nostri messaggi su WhatsApp',
      'Recebe as nossas mensagens no WhatsApp',
    ],
  },

  HIGHER_RATING: {
    points: 8,
    text: [
      'Get 4 stars or more from members',
      'Consigue 4 estrellas o más de los participantes',
      'Ottieni almeno 4 stelle dai partecipanti',
      'Recebe 4 estrelas ou mais dos participantes',
    ],
  },
  FAST_REPLY: {
    points: 5,
    text: [
      'Answer in the chat within an hour',
      'Responde en el chat en menos de una hora',
      'Rispondi in chat entro un’ora',
      'Responde no chat em menos de uma hora',
    ],
  },
  AVG_LOGIN_LESS_THAN_36_HOUR: {
    points: 3,
    text: [
      'Look in at least every 36 hours',
      'Entra al menos cada 36 horas',
      'Accedi almeno ogni 36 ore',
      'Entra pelo menos a cada 36 horas',
    ],
  },
  NO_RATING: {
    points: 3,
    text: [
      'Give no member a reason to complain',
      'No des motivos de queja a los participantes',
      'Non dare motivi di lamentela ai partecipanti',
      'Não dês motivos de queixa aos participantes',
    ],
  },
  GOOD_PAYER: {
    points: 7,
    text: [
      'Pay your shares on time',
      'Paga tus cuotas a tiempo',
      'Paga le tue quote in tempo',
      'Paga as tuas quotas a tempo',
    ],
  },
  AT_LEAST_THREE_SHARINGS: {
    points: 5,
    text: [
      'Share in 3 groups or more',
      'Comparte en 3 grupos o más',
      'Condividi in almeno 3 gruppi',
      'Partilha em 3 grupos ou mais',
    ],
  },

  MEDIUM_RATING: {
    points: -5,
    text: [
      'Fewer than 4 stars from members',
      'Menos de 4 estrellas de los participantes',
      'Meno di 4 stelle dai partecipanti',
      'Menos de 4 estrelas dos participantes',
    ],
  },
  LOW_RATING: {
    points: -15,
    text: [
      'Fewer than 2.5 stars from members',
      'Menos de 2,5 estrellas de los participantes',
      'Meno di 2,5 stelle dai partecipanti',
      'Menos de 2,5 estrelas dos participantes',
    ],
  },
  LOGIN_IN_TO_OLD: {
    points: -10,
    text: ['A month without looking in', 'Un mes sin entrar', 'Un mese senza accedere', 'Um mês sem entrar'],
  },
  WHATSAPP_DISABLED: {
    points: -2,
    text: ['WhatsApp switched off', 'WhatsApp desactivado', 'WhatsApp disattivato', 'WhatsApp desativado'],
  },
  BAD_PAYER: {
    points: -15,
    text: [
      'A share not paid in time',
      'Una cuota sin pagar a tiempo',
      'Una quota non pagata in tempo',
      'Uma quota não paga a tempo',
    ],
  },
} satisfies Record<string, Mission>;

/**
 * Union of the exact keys, which exists because the table uses `satisfies`. Annotating the table
 * as Record<string, Mission> would turn this into plain `string`, and the compiler would then
 * accept misspelt mission names.
 */
export type MissionName = keyof typeof missions;
