import type { Texts } from './support.ts';

interface Mission {
  /** What it adds to the trust level, or takes away. */
  points: number;
  text: Texts;
}

/** All that makes somebody more or less reliable. */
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
      'Members give you 4 stars or more',
      'Los participantes te dan 4 estrellas o más',
      'I partecipanti ti danno almeno 4 stelle',
      'Os participantes dão-te 4 estrelas ou mais',
    ],
  },
  FAST_REPLY: {
    points: 5,
    text: [
      'You answer in the chat within an hour',
      'Respondes en el chat en menos de una hora',
      'Rispondi in chat entro un’ora',
      'Respondes no chat em menos de uma hora',
    ],
  },
  AVG_LOGIN_LESS_THAN_36_HOUR: {
    points: 3,
    text: [
      'You look in at least every 36 hours',
      'Entras al menos cada 36 horas',
      'Accedi almeno ogni 36 ore',
      'Entras pelo menos a cada 36 horas',
    ],
  },
  NO_RATING: {
    points: 3,
    text: [
      'No member is unhappy with you',
      'Ningún participante tiene quejas de ti',
      'Nessun partecipante si lamenta di te',
      'Nenhum participante se queixa de ti',
    ],
  },
  GOOD_PAYER: {
    points: 7,
    text: [
      'You pay your shares on time',
      'Pagas tus cuotas a tiempo',
      'Paghi le tue quote in tempo',
      'Pagas as tuas quotas a tempo',
    ],
  },
  AT_LEAST_THREE_SHARINGS: {
    points: 5,
    text: [
      'You share in 3 groups or more',
      'Compartes en 3 grupos o más',
      'Condividi in almeno 3 gruppi',
      'Partilhas em 3 grupos ou mais',
    ],
  },

  MEDIUM_RATING: {
    points: -5,
    text: [
      'Members give you fewer than 4 stars',
      'Los participantes te dan menos de 4 estrellas',
      'I partecipanti ti danno meno di 4 stelle',
      'Os participantes dão-te menos de 4 estrelas',
    ],
  },
  LOW_RATING: {
    points: -15,
    text: [
      'Members give you fewer than 2.5 stars',
      'Los participantes te dan menos de 2,5 estrellas',
      'I partecipanti ti danno meno di 2,5 stelle',
      'Os participantes dão-te menos de 2,5 estrelas',
    ],
  },
  LOGIN_IN_TO_OLD: {
    points: -10,
    text: [
      'You haven’t looked in for a month',
      'Llevas un mes sin entrar',
      'Non accedi da un mese',
      'Não entras há um mês',
    ],
  },
  WHATSAPP_DISABLED: {
    points: -2,
    text: [
      'You have switched off WhatsApp',
      'Has desactivado WhatsApp',
      'Hai disattivato WhatsApp',
      'Desativaste o WhatsApp',
    ],
  },
  BAD_PAYER: {
    points: -15,
    text: [
      'You haven’t paid a share in time',
      'No has pagado una cuota a tiempo',
      'Non hai pagato una quota in tempo',
      'Não pagaste uma quota a tempo',
    ],
  },
} satisfies Record<string, Mission>;

export type MissionName = keyof typeof missions;
