import type en from './en';

export default {
  Profile: {
    headerTrust: '$$ de confiança',
    sendButton: 'Adicionar aos contactos',
    pendingButton: 'Pedido enviado',
    currentRelationship: 'A tua relação com esta pessoa',
    wantsContact: '%% gostaria de ser teu contacto',
    refuse: 'Recusar',
    headerInfo: 'Informação verificada',
    headerEmail: 'Email',
    headerPhone: 'Número de telefone',
    headerLinked: 'Contas associadas',
    headerFacebook: 'Facebook',
    headerGoogle: 'Google',
    yes: 'Sim',
    no: 'Não',
    postsShowAll: 'Ver todos os grupos',
    noPosts: 'Nenhum grupo de momento',
    gone: 'Esta pessoa já não está na Mivelo',
  },
  UserPost: {
    header: 'Grupos de %%',
  },
} satisfies typeof en;
