import type en from './en';

export default {
  PayoutPage: {
    title: 'Retirar dinero',
    description:
      '¿Cuánto quieres retirar?\nEscribe como mucho el saldo que puedes retirar. Hasta {{threshold}}, cada retiro cuesta {{amount}}.\n\nRecibirás la transferencia en 48 horas laborables.',
    freeDescription:
      '¿Cuánto quieres retirar?\nEscribe como mucho el saldo que puedes retirar. No cuesta nada.\n\nRecibirás la transferencia en 48 horas laborables.',
    autoPayoutDescription:
      '¿Cuánto quieres retirar?\nEscribe como mucho el saldo que puedes retirar. Las transferencias automáticas no cuestan nada; si retiras tú hasta {{threshold}}, pagas {{amount}}.\n\nRecibirás la transferencia en 48 horas laborables.',
    Form: {
      amount: 'Cuánto retiras',
      availableAmount: 'Saldo disponible',
      accountHolder: 'Titular',
      bankName: 'Banco',
      last4: 'Últimas 4 cifras',
      withdraw: 'Retirar',
      ErrorMinMax: 'Puedes retirar entre {{min}} y {{max}}',
    },
  },
  ConfirmPayoutDialog: {
    title: 'Resumen de tu retiro',
    amount: 'Cuánto retiras',
    withdrawFee: 'Gastos de gestión',
    tooltip: 'Gastos de gestión de los retiros de hasta &&',
    tooltipNoFee: 'Gastos de gestión de los retiros',
    totalAmount: 'Total',
    confirm: 'Confirmar',
    actions: {
      error: 'No hemos podido hacer el retiro',
      kept: '{{reason}}\nTu dinero sigue en tu Wallet.',
      taken: '{{reason}}\nMientras tanto, otro retiro ha sacado {{amount}} de tu Wallet.',
      unsure: '{{reason}}\nMira tu saldo antes de volver a intentarlo.',
      success: 'Retiro hecho',
      changed:
        'El saldo, los gastos o la cuenta bancaria han cambiado, así que no se ha retirado nada. Míralo e inténtalo de nuevo.',
      unanswered: 'No hemos podido confirmar tu retiro. Inténtalo de nuevo: el dinero sale una sola vez.',
      unknown: 'No hemos podido consultar tu saldo, así que no se ha retirado nada. Inténtalo de nuevo.',
    },
  },
  MigrationPage: {
    title: 'Actualización del Wallet',
    TO_MIGRATE:
      'Hemos cambiado de tecnología. Antes de retirar dinero, pide a soporte que actualice tu Wallet. Tardamos 2 días laborables como mucho y te avisamos por correo cuando puedas retirar.',
    WAITING_SUPPORT:
      'Hemos recibido tu solicitud. Te avisamos por correo cuando puedas retirar: suele tardar 2 días laborables.',
    COMPLETED: 'Algo ha salido mal. Vuelve a cargar la página.\nSi sigue igual, escribe a soporte.',
    migrate: 'PEDIR LA ACTUALIZACIÓN',
    success: 'Solicitud enviada. Te avisamos por correo cuando tu Wallet esté actualizado.',
    error: 'No hemos recibido tu solicitud. Inténtalo de nuevo y, si vuelve a pasar, escribe a soporte.',
  },
  Latam: {
    AskInstructions: {
      title: 'Pide las instrucciones por correo',
      amount: 'Cuánto retiras',
      country: 'País de residencia',
      description:
        'Dinos dónde vives. Te enviamos un correo con todo lo que hace falta para la transferencia.',
      button: 'Enviar solicitud',
    },
    WillReceiveEmail: {
      title: 'Hemos recibido tu solicitud',
      description: 'Te enviamos las instrucciones por correo. Mira tu bandeja de entrada.',
      button: 'Entendido',
    },
  },
} satisfies typeof en;
