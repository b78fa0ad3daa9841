import type en from './en';

export default {
  ContactsPage: {
    findContacts: 'Busca a tus amigos',
    variantText: 'Mivelo es mucho más divertido si compartes con amigos y familia',
    findGmailFriendsButton: 'Buscar amigos en Gmail',
    findFacebookFriendsButton: 'Buscar amigos en Facebook',
    findContactsFriendsButton: 'Buscar amigos en tus contactos',
    findEmailFriendsButton: 'Invitar a amigos',
    continue: 'Continuar',
    willDoItLater: 'Lo haré más tarde',
    noContactsPhone: 'Ninguno de tus contactos está en Mivelo',
    noContactsAvailable: 'Ya has añadido e invitado a todos los contactos de <strong>{{provider}}</strong>.',
    speedUp: '¡Compartirás un <strong>{{value}}</strong> más rápido!',
    sharingProcess: 'Encuentra a tus amigos con facilidad',
    friendsSharing: '¡Descubre qué comparten tus amigos!',
    notNow: 'Ahora no',
    findFriends: 'Buscar amigos',
    AddMoreFriendsPopup: {
      friendsNotAdded: 'Aún no has añadido a ningún amigo',
      isItImportant: 'Por qué es importante:',
    },
  },
  Error: {
    SocialMergeErrors: {
      importContact: 'No hemos podido cargar tus contactos. Inténtalo de nuevo.',
    },
  },
  OnBoardingProviderContacts: {
    google: 'Amigos de Google',
    facebook: 'Amigos de Facebook',
    phone_book: 'Amigos de tus contactos',
    invite: 'Invita a tus amigos',
    inviteWithLink: 'Invitar con un enlace',
    allFriends: 'Todos tus amigos',
    description: {
      inviteVia: 'Invita por',
      noInvite: 'Encuentra con facilidad a quien ya conoces.',
      hasInvite: 'Encuentra e invita con facilidad a quien ya conoces.',
    },
    inviteAll: {
      title: 'Invitar a todos',
      description: 'Invita a los contactos que aún no están en Mivelo',
      dialogDescription:
        'Enviaremos un correo a todos los <strong>contactos de {{provider}}</strong> que aún no están en Mivelo, para contarles que pueden compartir sus servicios contigo.',
      notReversible: '<strong>Atención:</strong> no se puede deshacer.',
    },
    addAll: {
      title: 'Añadir a todos',
      description: 'Añade a los contactos que ya están en Mivelo',
      dialogDescription:
        'Añade a todos los <strong>contactos de {{provider}}</strong> que ya están en Mivelo para compartir con ellos.',
    },
    notNow: 'Ahora no',
    confirm: 'Confirmar',
    nobody: 'No hay contactos',
    notFound: 'Ninguno de tus contactos se llama así',
  },
  ProviderContacts: {
    contacts: 'tu teléfono',
    contactAdded: 'Has añadido 1 contacto de <strong>{{provider}}</strong>.',
    contactsAdded: 'Has añadido {{count}} contactos de <strong>{{provider}}</strong>.',
    contactInvited: 'Has invitado a 1 contacto de <strong>{{provider}}</strong>.',
    contactsInvited: 'Has invitado a {{count}} contactos de <strong>{{provider}}</strong>.',
    allContactsAdded: 'Has añadido a todos los contactos de <strong>{{provider}}</strong>.',
    allContactsInvited: 'Has invitado a todos los contactos de <strong>{{provider}}</strong>.',
    continueConnect: 'Sigue conectando con más amigos.',
    shareText: 'Hola, soy {{fullname}}. Para registrarte y compartir conmigo, toca: ',
    alreadyAdded: '{{name}} ya está entre tus contactos',
    alreadyInvited: '{{name}} ya tiene tu invitación',
  },
} satisfies typeof en;
