import type { OwnTexts } from '../hooks/useNamespacedTranslation';

export const findYourFriendsTexts: OwnTexts = {
  en: {
    title: 'Find your <1>Friends</1>',
    desc: 'Sync your contacts to easily find people you know and expand your network',
    button: 'Sync',
  },
  es: {
    title: 'Encuentra a tus <1>amigos</1>',
    desc: 'Conecta tus contactos y encuentra fácilmente a la gente que conoces',
    button: 'Conectar',
  },
  it: {
    title: 'Trova i tuoi <1>amici</1>',
    desc: 'Collega i tuoi contatti e trova facilmente le persone che conosci',
    button: 'Collega',
  },
  pt: {
    title: 'Encontra os teus <1>amigos</1>',
    desc: 'Associa os teus contactos e encontra facilmente as pessoas que conheces',
    button: 'Associar',
  },
};

export const homeTexts: OwnTexts = {
  en: { title: "Your contacts' suggestions", subtitle: 'No groups available:' },
  es: { title: 'Lo que comparten tus contactos', subtitle: 'Todavía no hay grupos' },
  it: { title: 'Proposte dei tuoi contatti', subtitle: 'Ancora nessun gruppo' },
  pt: { title: 'O que os teus contactos partilham', subtitle: 'Ainda não há grupos' },
};

export const addUserTexts: OwnTexts = {
  en: {
    title: 'Relationship',
    description: 'Select the relationship you have with the user',
    ROOMMATE: 'Same household',
    FAMILY: 'Family',
    FRIEND: 'Friends',
    TEAMMATE: 'Colleagues',
    button: 'Send',
    success: 'Request successfully sent',
    error: "We couldn't send your request. Please try again.",
  },
  es: {
    title: 'Relación',
    description: '¿Qué relación tienes con esta persona?',
    ROOMMATE: 'Mismo núcleo doméstico',
    FAMILY: 'Familia',
    FRIEND: 'Amigos',
    TEAMMATE: 'Compañeros de trabajo',
    button: 'Enviar',
    success: 'Solicitud enviada',
    error: 'No hemos podido enviar tu solicitud. Inténtalo de nuevo.',
  },
  it: {
    title: 'Relazione',
    description: 'Che relazione hai con questa persona?',
    ROOMMATE: 'Stesso nucleo domestico',
    FAMILY: 'Famiglia',
    FRIEND: 'Amici',
    TEAMMATE: 'Team di lavoro',
    button: 'Invia',
    success: 'Richiesta inviata',
    error: 'Non siamo riusciti a inviare la tua richiesta. Riprova.',
  },
  pt: {
    title: 'Relação',
    description: 'Que relação tens com esta pessoa?',
    ROOMMATE: 'Mesma residência',
    FAMILY: 'Família',
    FRIEND: 'Amigos',
    TEAMMATE: 'Colegas',
    button: 'Enviar',
    success: 'Pedido enviado',
    error: 'Não conseguimos enviar o teu pedido. Tenta de novo.',
  },
};
