export default {
  store: 'Loja',
  purchases: 'As tuas compras',
  for: 'Por <child>{{value}}</child>',
  from: 'Desde <child>{{value}}</child>',
  activeService: 'Serviço ativo',
  error: 'Algo correu mal. Tenta mais tarde.',
  noOffer: 'Neste momento não há nada à venda',
  Catalog: {
    AUTO_PAYOUT_FEATURE: {
      description: 'Recebe todos os meses na tua conta bancária as quotas dos teus participantes',
    },
    NO_FEE: {
      description: 'Entra em todos os grupos que quiseres sem pagar taxa de serviço!',
    },
    DEDICATED_SUPPORT: {
      description: 'Esperas muito menos e recebes ajuda por telefone.',
    },
  },
  Service: {
    AUTO_PAYOUT_FEATURE: {
      description: [
        'Nos dias 15 e 28 de cada mês transferimos para a tua conta bancária o saldo disponível na tua Carteira Mivelo.',
        'Não pagas comissões, mesmo que sejam menos de 15,00 €.',
      ],
    },
    NO_FEE: {
      description: [
        'Entra em todos os grupos que quiseres, sem limites e sem pagar taxa de serviço em cada pagamento. Quanto mais serviços partilhas, mais dinheiro poupas.',
      ],
    },
    DEDICATED_SUPPORT: {
      description: [
        'Respondemos em 12 horas úteis em vez de 5 dias. E, para qualquer dúvida, a nossa equipa ajuda-te por telefone.',
      ],
    },
    subDescription: '*A subscrição não se renova sozinha',
    buy: 'Comprar',
  },
  Payment: {
    title: 'Método de pagamento',
    description:
      'Podes usar o saldo da tua Carteira Mivelo ou um cartão de crédito. Aceitamos quase todos os cartões das grandes redes de pagamento',
    purchase: 'A tua compra',
    expiryDate: 'Expira: {{date}}',
    INSUFFICIENT_BALANCE: 'Não tens saldo suficiente na Carteira',
    confirm: 'Confirmar',
    unanswered: 'Ainda não sabemos se o pagamento chegou. Carrega de novo em Confirmar: só pagas uma vez.',
    cardChanged: 'O teu cartão guardado mudou entretanto. Vê e confirma de novo.',
  },
  PaymentProcess: {
    processing: 'A processar o pagamento...',
    done: 'Pagamento feito',
    failed: 'O pagamento falhou',
    successful: 'Pagamento concluído',
    confirmed: 'Compra confirmada!',
    startSharing: 'Começar a partilhar',
  },
  Purchases: {
    title: 'Compras na loja',
    onThe: 'em {{date}}',
    noPurchase: 'Ainda não compraste nada',
  },
  Periods: {
    month: '{{duration}} mês',
    months: '{{duration}} meses',
    year: '{{duration}} ano',
    years: '{{duration}} anos',
    forever: 'para sempre',
  },
};
