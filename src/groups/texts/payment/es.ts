import type en from './en';

export default {
  QuotaSentModal: {
    title0: '¡Ya estás dentro!',
    description0: 'Tu cuota está pagada. Saluda al admin en el chat del grupo.',
    title1: 'Consigue el acceso',
    description1: 'El admin te da el acceso, en el grupo o en el chat.',
    title2: '¿Algo no funciona?',
    description2: 'Escribe primero al admin. Si no se arregla, puedes pedir un reembolso.',
    button: 'Siguiente',
    buttonEnd: 'Ir al chat',
  },
  RenewSentModal: {
    title: '¡Cuota renovada!',
    description: 'Has renovado tu participación en &&, el grupo de &&',
    button: 'Entendido',
  },
  ShareRefusedModal: {
    title: 'Tu cuota no está pagada',
    description: '&&\n\nNo te hemos cobrado nada por &&.',
    titleUnknown: 'No sabemos si tu cuota está pagada',
    unknown: 'No encontramos tu pago de &&. Mira tu historial de pagos antes de volver a intentarlo.',
    button: 'Reintentar',
  },
} satisfies typeof en;
