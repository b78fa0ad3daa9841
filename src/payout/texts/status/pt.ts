import type en from './en';

export default {
  FinancialStatusPage: {
    title: {
      verified: 'A tua conta está verificada',
      pending: 'Estamos a verificar a tua conta',
      unverified: 'Faltam-nos dados teus',
    },
    description: {
      verified: 'A tua conta está ativa e cumpre as regras da Stripe, que gere os pagamentos com segurança.',
      unverified:
        '<strong>Atenção:</strong> dá-nos os dados que faltam para continuares a usar a Mivelo segundo as regras da Stripe, que gere os pagamentos com segurança.',
    },
    UserInfo: {
      status: {
        verified: 'Conta ativa',
        pending: 'Conta em verificação',
        unverified: 'Conta incompleta',
      },
    },
    Payment: {
      title: 'Recebimentos',
      description: {
        verified: 'Podes receber os pagamentos e as renovações de quem participa nos teus grupos.',
        unverified:
          'Em breve deixas de poder receber os pagamentos e as renovações de quem participa nos teus grupos.',
      },
    },
    Payout: {
      title: 'Levantamentos',
      description: {
        verified: 'Podes levantar o saldo disponível da tua Carteira Mivelo.',
        unverified: 'Em breve deixas de poder levantar o saldo disponível da tua Carteira Mivelo.',
      },
      needHelp: 'Não consegues verificar a tua conta? {{contactUs}}',
      contactUs: 'Fala connosco',
    },
    button: {
      verified: 'VOLTAR À REDE',
      pending: 'VOLTAR À REDE',
      unverified: 'VERIFICAR A CONTA',
    },
  },
} satisfies typeof en;
