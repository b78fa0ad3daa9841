import type { OwnTexts } from '../hooks/useNamespacedTranslation';

export const findYourFriendsTexts: OwnTexts = {
  en: {
    title: 'Find your <1>Friends</1>',
    desc: 'Sync your contacts to easily find people you know and expand your network',
    button: 'Sync',
  },
  es: {
    title: 'Encuentra a tus <1>Amigos</1>',
    desc: 'Conecta tus contactos para encontrar fácilmente a las personas que conoces.',
    button: 'Conecta',
  },
  it: {
    title: 'Trova i tuoi <1>Amici</1>',
    desc: 'Collega i tuoi contatti per trovare facilmente le persone che conosci.',
    button: 'Collega',
  },
  pt: {
    title: 'Encontre os seus <1>Amigos</1>',
    desc: 'Sincronize seus contatos para encontrar facilmente as pessoas que você conhece e expandir sua rede',
    button: 'Associar',
  },
};

export const homeTexts: OwnTexts = {
  en: { title: "Your contacts' suggestions", subtitle: 'No groups available:' },
  es: { title: 'Lo que comparten tus contactos', subtitle: 'Todavía no hay grupos' },
  it: { title: 'Proposte dei tuoi contatti', subtitle: 'Nessun gruppo disponibile:' },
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
    error: 'An error happened!',
  },
  es: {
    title: 'Selecciona Relación',
    description: 'Selecciona la relación que tienes con el usuario',
    ROOMMATE: 'Mismo núcleo doméstico',
    FAMILY: 'Familia',
    FRIEND: 'Amigos',
    TEAMMATE: 'Compañeros de trabajo',
    button: 'Confirmar Relación',
    success: 'Solicitud enviada',
    error: 'No hemos podido enviar tu solicitud. Inténtalo de nuevo.',
  },
  it: {
    title: 'Imposta Relazione',
    description: 'Seleziona la relazione che hai con l’utente',
    ROOMMATE: 'Stesso nucleo domestico',
    FAMILY: 'Famiglia',
    FRIEND: 'Amici',
    TEAMMATE: 'Team di lavoro',
    button: 'Conferma Relazione',
    success: 'Richiesta inviata',
    error: 'Non siamo riusciti a inviare la tua richiesta. Riprova.',
  },
  pt: {
    title: 'Relação',
    description: 'Selecione o relacionamento que você tem com o usuário',
    ROOMMATE: 'Mesma residência',
    FAMILY: 'Família',
    FRIEND: 'Amigos',
    TEAMMATE: 'Colegas',
    button: 'Enviar',
    success: 'Pedido enviado',
    error: 'Não conseguimos enviar o teu pedido. Tenta de novo.',
  },
};
