import type en from './en';

export default {
  AccountWallet: {
    available: 'Saldo actual',
    withdrawable: 'Listo para transferir',
    old: 'Estos importes pueden haber cambiado: no hemos podido consultarlos de nuevo.',
    buttonWithdraw: 'RETIRAR',
    how: '¿Cómo funciona?',
    paymentsHistory: 'Historial de pagos',
    creditCard: 'Tarjeta de crédito %%',
  },
  SavedMoneyBanner: {
    title: 'Compartir sienta bien: ¡has ahorrado %%!',
  },
  FrozenFundsPopup: {
    title: 'SALDO BLOQUEADO',
    description: 'Hemos desactivado tu Wallet y bloqueado tu saldo. Escribe a soporte para saber más.',
    button: 'ENTENDIDO',
  },
  HowWalletModal: {
    title: '¿Cómo funciona?',
    paymentsTitle: 'Pagos',
    paymentsDescription:
      'Este es tu Wallet.\nVa unido a tu cuenta de Mivelo, y aquí ves tus pagos y reembolsos.',
    transferTitle: 'Retiros',
    transferDescription:
      'Puedes pasar tus cobros del Wallet a tu banco 25 días después de recibirlos.\nEse plazo protege a todos de las estafas.',
    manageTitle: 'Tus pagos, bajo control',
    manageDescription:
      'En el Wallet ves todo lo que entra y sale, y gestionas los pagos que haces y recibes.',
    button: 'Entendido',
  },
  Latam: {
    MinAmountModal: {
      title: 'Falta un poco más',
      description:
        'Para hacer la transferencia necesitas 25 € listos para retirar.\n\nLas transferencias internacionales son caras, así que no podemos enviar menos.\n\nTambién te pediremos un documento de identidad.',
      button: 'Entendido',
    },
    ProcessingRequestModal: {
      title: 'Estamos con tu solicitud',
      description: 'Te hemos enviado las instrucciones por correo. Mira tu bandeja de entrada.',
      button: 'Entendido',
    },
  },
  NoMoneyModal: {
    title: 'No hay dinero que retirar',
    description: 'Solo puedes retirar lo que está listo para transferir.',
    button: 'Entendido',
  },
  Withdraw: {
    tooltip: 'Gastos de gestión de los retiros de hasta &&',
    tooltipNoFee: 'Gastos de gestión de los retiros',
  },
} satisfies typeof en;
