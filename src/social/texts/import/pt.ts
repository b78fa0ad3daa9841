import type en from './en';

export default {
  ContactsPage: {
    findContacts: 'Encontra os teus amigos',
    variantText: 'A Mivelo é muito mais divertida se partilhares com amigos e família',
    findGmailFriendsButton: 'Procurar amigos no Gmail',
    findFacebookFriendsButton: 'Procurar amigos no Facebook',
    findContactsFriendsButton: 'Procurar nos teus contactos',
    findEmailFriendsButton: 'Convidar amigos',
    continue: 'Continuar',
    willDoItLater: 'Faço isso mais tarde',
    noContactsPhone: 'Nenhum dos teus contactos está na Mivelo',
    noContactsAvailable:
      'Já adicionaste e convidaste todos os teus contactos do <strong>{{provider}}</strong>.',
    speedUp: 'Partilha <strong>{{value}}</strong> mais depressa!',
    sharingProcess: 'Encontra facilmente os teus amigos',
    friendsSharing: 'Descobre o que os teus amigos partilham!',
    notNow: 'Agora não',
    findFriends: 'Procurar amigos',
    AddMoreFriendsPopup: {
      friendsNotAdded: 'Ainda não adicionaste nenhum amigo',
      isItImportant: 'Porque é importante:',
    },
  },
  Error: {
    SocialMergeErrors: {
      importContact: 'Não conseguimos carregar os teus contactos. Tenta de novo.',
    },
  },
  OnBoardingProviderContacts: {
    google: 'Amigos do Google',
    facebook: 'Amigos do Facebook',
    phone_book: 'Amigos dos teus contactos',
    invite: 'Convida os teus amigos',
    inviteWithLink: 'Convidar com um link',
    allFriends: 'Todos os teus amigos',
    description: {
      inviteVia: 'Convida por',
      noInvite: 'Encontra facilmente quem já conheces.',
      hasInvite: 'Encontra e convida facilmente quem já conheces.',
    },
    inviteAll: {
      title: 'Convidar todos',
      description: 'Convida os contactos que ainda não estão na Mivelo',
      dialogDescription:
        'Vamos enviar um email a todos os teus <strong>contactos do {{provider}}</strong> que ainda não estão na Mivelo, para saberem que podem partilhar os seus serviços contigo.',
      notReversible: '<strong>Atenção:</strong> não se pode anular.',
    },
    addAll: {
      title: 'Adicionar todos',
      description: 'Adiciona os contactos que já estão na Mivelo',
      dialogDescription:
        'Adiciona todos os teus <strong>contactos do {{provider}}</strong> que já estão na Mivelo para partilhares com eles.',
    },
    notNow: 'Agora não',
    confirm: 'Confirmar',
    nobody: 'Não há contactos',
    notFound: 'Nenhum dos teus contactos se chama assim',
  },
  ProviderContacts: {
    contacts: 'telemóvel',
    contactAdded: 'Adicionaste 1 contacto do <strong>{{provider}}</strong>.',
    contactsAdded: 'Adicionaste {{count}} contactos do <strong>{{provider}}</strong>.',
    contactInvited: 'Convidaste 1 contacto do <strong>{{provider}}</strong>.',
    contactsInvited: 'Convidaste {{count}} contactos do <strong>{{provider}}</strong>.',
    allContactsAdded: 'Adicionaste todos os teus contactos do <strong>{{provider}}</strong>.',
    allContactsInvited: 'Convidaste todos os teus contactos do <strong>{{provider}}</strong>.',
    continueConnect: 'Continua a encontrar mais amigos.',
    shareText: 'Olá, sou {{fullname}}. Para te registares e partilhares comigo, toca: ',
    alreadyAdded: '{{name}} já está nos teus contactos',
    alreadyInvited: '{{name}} já tem o teu convite',
  },
} satisfies typeof en;
