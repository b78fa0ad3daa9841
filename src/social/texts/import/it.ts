import type en from './en';

export default {
  ContactsPage: {
    findContacts: 'Trova i tuoi amici',
    variantText: 'Mivelo è molto più divertente se condividi con amici e famiglia',
    findGmailFriendsButton: 'Trova amici su Gmail',
    findFacebookFriendsButton: 'Trova amici su Facebook',
    findContactsFriendsButton: 'Trova amici tra i tuoi contatti',
    findEmailFriendsButton: 'Invita amici',
    continue: 'Continua',
    willDoItLater: 'Lo farò più tardi',
    noContactsPhone: 'Nessuno dei tuoi contatti è su Mivelo',
    noContactsAvailable: 'Hai già aggiunto e invitato tutti i tuoi contatti <strong>{{provider}}</strong>.',
    speedUp: 'Condividi più in fretta: <strong>+{{value}}</strong>!',
    sharingProcess: 'Trova facilmente i tuoi amici',
    friendsSharing: 'Scopri cosa condividono i tuoi amici!',
    notNow: 'Non ora',
    findFriends: 'Trova amici',
    AddMoreFriendsPopup: {
      friendsNotAdded: 'Non hai ancora aggiunto nessun amico',
      isItImportant: 'Perché è importante:',
    },
  },
  Error: {
    SocialMergeErrors: {
      importContact: 'Non siamo riusciti a caricare i tuoi contatti. Riprova.',
    },
  },
  OnBoardingProviderContacts: {
    google: 'Amici da Google',
    facebook: 'Amici da Facebook',
    phone_book: 'Amici dai tuoi contatti',
    invite: 'Invita i tuoi amici',
    inviteWithLink: 'Invita con un link',
    allFriends: 'Tutti i tuoi amici',
    description: {
      inviteVia: 'Invita con',
      noInvite: 'Trova facilmente chi conosci già.',
      hasInvite: 'Trova e invita facilmente chi conosci già.',
    },
    inviteAll: {
      title: 'Invita tutti',
      description: 'Invita i contatti che non sono ancora su Mivelo',
      dialogDescription:
        'Invieremo un’email a tutti i tuoi <strong>contatti {{provider}}</strong> che non sono ancora su Mivelo, per dire che possono condividere i loro servizi con te.',
      notReversible: '<strong>Attenzione:</strong> non si può annullare.',
    },
    addAll: {
      title: 'Aggiungi tutti',
      description: 'Aggiungi i contatti che sono già su Mivelo',
      dialogDescription:
        'Aggiungi tutti i tuoi <strong>contatti {{provider}}</strong> che sono già su Mivelo per condividere con loro.',
    },
    notNow: 'Non ora',
    confirm: 'Conferma',
    nobody: 'Non ci sono contatti',
    notFound: 'Nessuno dei tuoi contatti si chiama così',
  },
  ProviderContacts: {
    contacts: 'del telefono',
    contactAdded: 'Hai aggiunto 1 contatto <strong>{{provider}}</strong>.',
    contactsAdded: 'Hai aggiunto {{count}} contatti <strong>{{provider}}</strong>.',
    contactInvited: 'Hai invitato 1 contatto <strong>{{provider}}</strong>.',
    contactsInvited: 'Hai invitato {{count}} contatti <strong>{{provider}}</strong>.',
    allContactsAdded: 'Hai aggiunto tutti i tuoi contatti <strong>{{provider}}</strong>.',
    allContactsInvited: 'Hai invitato tutti i tuoi contatti <strong>{{provider}}</strong>.',
    continueConnect: 'Continua a trovare altri amici.',
    shareText: 'Ciao, sono {{fullname}}. Per registrarti e condividere con me, tocca: ',
    alreadyAdded: '{{name}} è già tra i tuoi contatti',
    alreadyInvited: '{{name}} ha già il tuo invito',
  },
} satisfies typeof en;
