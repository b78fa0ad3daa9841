import type en from './en';

export default {
  title: 'Prueba de la suscripción',
  description:
    'Demuestra de una de estas formas que has contratado el servicio. Tu <i>fiabilidad</i> subirá y tu grupo se llenará antes.',
  RECEIPT: 'Recibo de pago',
  VAULTLET: 'Vaultlet',
  TRANSACTION: 'Movimiento bancario',
  next: 'Siguiente',
  back: 'Volver',
  UploadDocument: {
    title: 'Recibo de pago',
    description: 'Sube un recibo o una factura. Los encuentras en tu cuenta de {{planName}}.',
    placeholder: 'Sube tu recibo*',
    rules: '*En formato JPG, JPEG, PNG o PDF y de menos de 5 MB',
    button: 'Subir',
    chosen: 'Tu recibo',
  },
  CredentialsConfirm: {
    title: '¡Revisa los datos de acceso!',
    body: 'Comprueba que sean correctos. Quienes participan dicen si funcionan y, si no funcionan o el servicio no está disponible, pueden pedir un reembolso.',
    button: 'Confirmar',
  },
  BankTransactionFlow: {
    description:
      'Conecta la cuenta bancaria con la que pagas esta suscripción. Solo buscamos el movimiento del servicio que compartes, para comprobar que lo has contratado. <strong>No guardamos ningún otro dato.</strong> Si quieres saber más, escríbenos o visita la web de nuestro socio certificado <a/>',
    accepted: 'Bancos aceptados',
    link: 'Conectar',
    search: 'Buscar',
    none: 'Ningún banco encontrado',
    noBanks: 'Todavía no trabajamos con bancos de tu país. Elige otra prueba.',
    opening: 'Te llevamos a tu banco…',
    atBank: 'Continúa en tu banco',
    open: 'Abrir tu banco',
    importing: 'Estamos buscando tus movimientos. Puede tardar un minuto.',
    close: 'Cerrar',
  },
  BankTransactions: {
    description: 'Elige el movimiento que demuestra que has contratado el servicio que compartes.',
    from: 'del {{date}}',
    button: 'Listo',
    none: 'Ningún movimiento encontrado',
  },
  Error: {
    save: 'No hemos podido guardar tu prueba. Inténtalo de nuevo.',
    file: 'No hemos podido leer este archivo. Prueba con otro.',
    NOT_SUPPORTED: 'El archivo tiene que ser JPEG, PNG o PDF',
    EXCEED_MAX_SIZE: 'El archivo ocupa más de 5 MB',
    PROOF_ALREADY_SAVED: 'Ya has dado esta prueba para tu grupo',
    MISSING_DATA: 'Falta algún dato. Repite los pasos o contacta con soporte.',
    UNKNOWN_POST: 'Este grupo ya no existe',
    USER_NOT_AUTHORIZED: 'Solo puede hacerlo el admin del grupo',
    BANK_TRANSACTION_NOT_EXISTS: 'Este movimiento no existe',
    BUILD_LINK: 'No hemos podido conectar con tu banco. Inténtalo de nuevo.',
    IMPORT_TRANSACTIONS: 'No hemos podido leer los movimientos de tu banco. Inténtalo de nuevo.',
    NO_TRANSACTIONS: 'No hay ningún movimiento en esta cuenta',
  },
} satisfies typeof en;
