import type en from './en';

const leaving =
  'La entidad que gestiona nuestros pagos dejará pronto tu país. Desde entonces nadie podrá registrarse ni pagar. Tus grupos activos quedan suspendidos y se cierran 25 días después de su último pago.';
const auto = 'Cuando todos tus grupos estén cerrados, te enviamos el dinero de tu Wallet sin que hagas nada.';
const ask = 'Cuando puedas retirar todo tu dinero, pide la transferencia con el botón de abajo.';
const note = 'Las transferencias pueden tardar un poco. Gracias por tu paciencia.';
const title = 'Mivelo dejará pronto de estar disponible en tu país';
const link = 'Escribe a soporte';
const closing = {
  title,
  description1: `${leaving}\n\n${auto}`,
  description2: note,
  button: 'Entendido',
  link,
};
const stop = 'Dentro de poco no habrá pagos en tu país';

export default {
  AccountWallet: {
    updatedPolicy:
      'El documento no es válido. Sube otra vez un documento de identidad para verificar tu cuenta.',
    Error: {
      header: 'No hemos podido verificar tu identidad.\nMira qué ha fallado:',
      footer: 'Si el error no es cierto o sigue saliendo, escribe a soporte con el botón de ayuda.',
    },
    infoBox: {
      link,
      body: {
        A: `${stop}. ${auto}`,
        B: `${stop}. Podrás pedir la transferencia de tu dinero cuando se pueda retirar todo.`,
        J: `${stop}. ${auto}`,
        unknown: stop,
      },
    },
    'Must specify two documents of different types': 'Hacen falta dos documentos de tipos distintos.',
    'Provided identity information could not be verified':
      'No se han podido comprobar tus datos de identidad.',
    'The address on the document does not match the address on the account':
      'La dirección del documento no es la de tu cuenta.',
    'The dob on the document does not match the dob on the account':
      'La fecha de nacimiento del documento no es la de tu cuenta.',
    'The name on the document does not match the name on the account':
      'El nombre del documento no es el de tu cuenta.',
    'The document uploaded was invalid and is likely corrupted Please try uploading a new image':
      'El archivo no es válido o está dañado. Sube otra imagen.',
    'The document has expired': 'El documento ha caducado.',
    'The document supplied was not readable because it was a copy of the original document':
      'No se puede leer: es una copia. Hace falta el documento original.',
    'The document supplied was not readable because it was grayscale Please upload a color copy instead':
      'No se puede leer en blanco y negro. Sube una foto en color.',
    'The image supplied was not readable because it was grayscale Please upload a color copy instead':
      'No se puede leer en blanco y negro. Sube una foto en color.',
    'Scan failed': 'No se ha podido leer el documento.',
    'The image supplied was identified to be fraudulent': 'La imagen parece falsa.',
    'The document is cropped or incomplete': 'El documento está cortado o incompleto.',
    'The document is missing the issue or expiry date': 'Falta la fecha de emisión o de caducidad.',
    'The image supplied was not a valid document': 'La imagen no es de un documento válido.',
    'The image supplied was damaged or manipulated': 'La imagen está dañada o retocada.',
    'The document supplied was not readable because the back of the document was not provided':
      'Falta la parte de atrás del documento.',
    'The document supplied was not readable It may have been too blurry or not well lit':
      'No se puede leer: la foto está borrosa o tiene poca luz.',
    'The image supplied was not readable It may have been too blurry or not well lit':
      'No se puede leer: la foto está borrosa o tiene poca luz.',
    'The ID type is not supported': 'No aceptamos este tipo de documento.',
    'The document supplied was not readable because the front of the document was not provided':
      'Falta la parte de delante del documento.',
    'The document type is not supported': 'No aceptamos este tipo de documento.',
  },
  ClosedCountryNotice: {
    A: closing,
    B: { ...closing, description1: `${leaving}\n\n${ask}`, button: 'Pedir transferencia' },
    J: closing,
  },
  ForcedPayoutNotice: {
    title: 'Aviso importante',
    description:
      'Estamos revisando si tu cuenta cumple los Términos de uso. Mientras tanto solo puedes usar el Wallet, verificar tu cuenta y retirar el saldo disponible.\n\nLas cuotas de los últimos 25 días están bloqueadas. Espera a que terminemos la revisión.',
    button: 'Entendido',
  },
} satisfies typeof en;
