/*
 * Portuguese texts for the sign-in popup and the preview of a sharing group, in the informal
 * second person. Their keys are checked against the English object when compiling. That import
 * leaves nothing at run time, so these texts don't bring the English ones along.
 */
import type en from './en';

/**
 * The instruction in the first step of `HowWork` names the button “Entrar no grupo”, the same
 * wording as `SharingPreviewPanel.join`, and would mislead if only one of them changed.
 * `priceDetails_monthly` and `priceDetails_annual` differ in the period, "por mês" or "por ano",
 * and both need `{{price}}` and `{{title}}`. In `InfoService`, `li` completes its title: with 4
 * slots, "Pode ser partilhado por" is followed by "4 pessoas". Entry 2 has a title but no `li`, as
 * in English.
 */
export default {
  'sing-in': 'Entrar',
  'sing-up': 'Registar',
  RegisterOrLoginPopup: {
    title: '',
    'title_/sharings/pending': 'Gere os teus grupos',
    'title_/social': 'Gere os teus contactos',
    description: '',
    'description_/sharings/pending': 'Aqui podes gerir os grupos que partilhas.',
    'description_/social': 'Aqui podes gerir os teus contactos.',
    description2: 'Regista-te ou inicia sessão para continuar.',
    register: 'Registar',
    login: 'Já tens uma conta?',
    join: 'Entrar',
  },
  SharingPreviewPanel: {
    caption: 'Partilha o custo de',
    close: 'Fechar',
    frequency: 'Subscrição:',
    frequency_monthly: 'Subscrição mensal:',
    frequency_annual: 'Subscrição anual:',
    join: 'Entrar no grupo',
    priceDetails: '',
    priceDetails_monthly: 'Vais pagar {{price}} por mês para aceder a {{title}}.',
    priceDetails_annual: 'Vais pagar {{price}} por ano para aceder a {{title}}.',
    priceDetailsMessage: 'Sem fidelização: podes sair do grupo quando quiseres.',
    admin: 'Admin',
    'admin-activity-last-access-title': 'Último acesso:',
    'admin-info-trust': 'Confiança: <2>{{trust}}%</2>',
    'admin-info-email': 'Email verificado',
    'admin-info-cellphone': 'Número de telefone verificado',
    'admin-info-document': 'Documento verificado',
    yes: 'Sim',
    no: 'Não',
    joiners: 'Participantes:',
    'action-how': 'Como funciona a partilha',
    'action-info': 'Informações sobre {{ serviceName }}',
    'action-admin': 'Com quem vais partilhar',
    'other-questions': 'Tens mais perguntas?',
    HowWork: {
      title: 'Como funciona a partilha',
      item: {
        0: {
          title: 'Entrar é simples!',
          description:
            'Toca em “Entrar no grupo”, aqui em baixo, e regista-te. Envia o teu pedido e paga a tua quota de {{ price }}',
        },
        1: {
          title: 'O que recebes ao participar',
          description: 'Depois de pagares a tua quota, terás acesso a <2>{{ serviceName }}</2>.',
          description_vaultlet:
            'Depois de pagares a tua quota, terás acesso a <2>{{ serviceName }}</2>. Encontras os dados de acesso no chat do grupo ou em segurança no nosso Vaultlet.',
        },
        2: {
          title: 'Mais informações',
          description1: 'Não há fidelização: podes sair do grupo quando quiseres.',
          description2:
            'Se tiveres algum problema, podes pedir o reembolso da tua quota nos 25 dias seguintes ao pagamento.',
        },
      },
    },
    InfoService: {
      title: 'Informações sobre {{ serviceName }}',
      item: {
        0: { title: 'Pode ser partilhado por', li: '{{ slots }} pessoas' },
        1: { title: 'Valor total', li: '{{ price }} por pessoa' },
        2: { title: 'Site' },
      },
    },
  },
} satisfies typeof en;
