import type en from './en';

export default {
  AccountWallet: {
    available: 'Saldo atual',
    withdrawable: 'Pronto a transferir',
    old: 'Estes valores podem ter mudado: não conseguimos consultá-los de novo.',
    buttonWithdraw: 'LEVANTAR',
    how: 'Como funciona?',
    paymentsHistory: 'Histórico de pagamentos',
    creditCard: 'Cartão de crédito %%',
  },
  SavedMoneyBanner: {
    title: 'Partilhar faz bem: já poupaste %%!',
  },
  FrozenFundsPopup: {
    title: 'SALDO BLOQUEADO',
    description: 'Desativámos a tua Carteira e bloqueámos o teu saldo. Escreve ao suporte para saberes mais.',
    button: 'PERCEBI',
  },
  HowWalletModal: {
    title: 'Como funciona?',
    paymentsTitle: 'Pagamentos',
    paymentsDescription:
      'Esta é a tua Carteira.\nEstá associada à tua conta Mivelo, e aqui vês os teus pagamentos e reembolsos.',
    transferTitle: 'Levantamentos',
    transferDescription:
      'Podes passar o que recebes da Carteira para o teu banco 25 dias depois de o receberes.\nEste prazo protege toda a gente de burlas.',
    manageTitle: 'Os teus pagamentos sob controlo',
    manageDescription: 'Na Carteira vês tudo o que entra e sai, e geres os pagamentos que fazes e recebes.',
    button: 'Percebi',
  },
  Latam: {
    MinAmountModal: {
      title: 'Falta mais um pouco',
      description:
        'Para a transferência precisas de 25 € prontos a levantar.\n\nAs transferências internacionais são caras, por isso não podemos enviar menos.\n\nTambém te vamos pedir um documento de identificação.',
      button: 'Percebi',
    },
    ProcessingRequestModal: {
      title: 'Estamos a tratar do teu pedido',
      description: 'Enviámos-te as instruções por email. Vê a tua caixa de entrada.',
      button: 'Percebi',
    },
  },
  NoMoneyModal: {
    title: 'Não há dinheiro para levantar',
    description: 'Só podes levantar o que está pronto a transferir.',
    button: 'Percebi',
  },
  Withdraw: {
    tooltip: 'Taxa de serviço dos levantamentos até &&',
    tooltipNoFee: 'Taxa de serviço dos levantamentos',
  },
} satisfies typeof en;
