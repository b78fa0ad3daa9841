import type en from './en';

export default {
  FinancialStatusPage: {
    title: {
      verified: 'Tu cuenta está verificada',
      pending: 'Estamos verificando tu cuenta',
      unverified: 'Nos faltan datos tuyos',
    },
    description: {
      verified:
        'Tu cuenta está activa y cumple las normas de Stripe, que gestiona los pagos de forma segura.',
      unverified:
        '<strong>Atención:</strong> danos los datos que faltan para seguir usando Mivelo según las normas de Stripe, que gestiona los pagos de forma segura.',
    },
    UserInfo: {
      status: {
        verified: 'Cuenta activa',
        pending: 'Cuenta en verificación',
        unverified: 'Cuenta incompleta',
      },
    },
    Payment: {
      title: 'Cobros',
      description: {
        verified: 'Puedes recibir los pagos y las renovaciones de quienes participan en tus grupos.',
        unverified:
          'Dentro de poco no podrás recibir los pagos ni las renovaciones de quienes participan en tus grupos.',
      },
    },
    Payout: {
      title: 'Retiros',
      description: {
        verified: 'Puedes retirar el saldo disponible de tu Wallet de Mivelo.',
        unverified: 'Dentro de poco no podrás retirar el saldo disponible de tu Wallet de Mivelo.',
      },
      needHelp: '¿No consigues verificar tu cuenta? {{contactUs}}',
      contactUs: 'Escríbenos',
    },
    button: {
      verified: 'VOLVER A LA NETWORK',
      pending: 'VOLVER A LA NETWORK',
      unverified: 'VERIFICAR LA CUENTA',
    },
  },
} satisfies typeof en;
