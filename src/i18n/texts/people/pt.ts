import type en from './en';

export default {
  ContactSearchField: {
    find: 'Procurar',
  },
  PostAdminPanel: {
    trust: 'Confiança:',
  },
  Profile: {
    headerTrustV2: '{{trust}}% de confiança',
  },
  Request: {
    accept: 'Aceitar',
    refuse: 'Recusar',
    dismiss: 'Eliminar notificação',
  },
  RequestAcceptedModal: {
    title: 'Pedido aceite',
    description:
      'Um novo participante vai aparecer no teu grupo assim que pagar a quota.\n\nO chat é o lugar certo para dizer olá e explicar como funciona o serviço.',
    button: 'Ir para o chat',
  },
  Requests: {
    empty: 'Não tens pedidos',
  },
  ShareSocial: {
    postV2: 'Entra no meu grupo e partilhamos o preço de {{title}}',
    network: 'Partilhar no {{network}}',
    copy: 'Copiar o link',
    more: 'Outras formas de partilhar',
  },
  UserAvatarStrip: {
    seeAll: 'Ver tudo',
  },
  UserRow: {
    profile: 'Perfil de {{name}}',
    accept: 'Aceitar {{name}}',
    contact: 'Escrever a {{name}}',
    add: 'Adicionar {{name}}',
    choose: 'Escolher {{name}}',
    invite: 'Convidar {{name}}',
    invited: 'Convite enviado a {{name}}',
    remove: 'Remover {{name}}',
  },
  UserVerifiedBadge: {
    verified: 'Esta pessoa verificou um documento de identificação',
    verifiedCurrentUser: 'Verificaste o teu documento de identificação',
  },
} satisfies typeof en;
