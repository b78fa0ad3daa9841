import type en from './en';

export default {
  Contacts: {
    friends_v2: 'Amigos <1>({{friends}})</1>',
    requests: 'Pedidos ($$)',
    suggestions: 'Sugestões para ti',
    seeAll: 'Ver tudo',
    noIncoming: 'Nenhum pedido pendente',
    onlySent: 'Enviados por ti, à espera de resposta.',
    noSuggestions: 'Ainda não há sugestões',
  },
  ContactsModule: {
    contacts: '%% amigos',
    contact: '%% amigo',
    received: 'Recebidos',
    sent: 'Enviados',
    empty: {
      incoming: 'Nenhum pedido pendente',
      invited: 'Nenhum pedido teu espera resposta',
      suggestions: 'Ainda não há sugestões',
      contacts: 'Ainda não tens contactos',
      search: 'Nenhum dos teus contactos se chama assim',
    },
  },
  DeclineContactDialog: {
    title: 'De certeza?',
    description: 'O pedido ou a pessoa vai desaparecer da lista.',
  },
} satisfies typeof en;
