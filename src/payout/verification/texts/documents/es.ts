/*
 * Gives the Spanish wording for choosing, photographing and uploading a document. The shared
 * document names are written once and spread into two lists, as in English. English is imported
 * only as a type, so it serves the compile-time check and adds nothing at runtime.
 */
import type en from './en';

/**
 * This constant has no check of its own; its keys are compared with English only where it is
 * spread below. Without PASSPORT both lists would fail. Without DRIVING_LICENSE only Documents
 * would, since DocumentsInfo sets that key itself.
 */
const accepted = {
  PASSPORT: 'Pasaporte',
  DRIVING_LICENSE: 'Carné de conducir',
  IDENTITY_CARD: 'Documento de identidad en papel',
  DIGITAL_IDENTITY_CARD: 'Documento de identidad electrónico',
  BOAT_LICENSE: 'Licencia de navegación',
  WEAPON_LICENSE: 'Licencia de armas',
  PENSION_BOOK: 'Libreta de pensionista',
  STATE_ISSUED_CARD: 'Documento de identidad estatal',
  RESIDENT_PERMIT_US: 'Permiso de residencia / Green Card',
  BORDER_CROSSING_CARD: 'Tarjeta de cruce de frontera',
  CHILD_CARD: 'Documento de identidad infantil',
  NYC_CARD: 'Tarjeta NYC',
  US_VISA_CARD: 'Visado de Estados Unidos',
  BIRTH_CERTIFICATE: 'Certificado de nacimiento',
  RESIDENT_PERMIT: 'Permiso de residencia',
  CITIZEN_CARD: 'Tarjeta de ciudadanía',
  ELECTORAL_ID: 'Credencial de elector',
  VALIDATE_UK: 'Validate UK',
};

/**
 * The three entries after the spread in DocumentsInfo replace the short names with ones that add
 * "si no lo has usado ya para identificarte". If a short name changes above, change the long one
 * here by hand: it is a separate string and doesn't follow.
 */
export default {
  Documents: {
    ...accepted,
    RENTAL_AGREEMENT: 'Contrato de alquiler',
    SERVICE_ACCEPTANCE_LETTER: 'Carta de un servicio de streaming',
    PRIVATE_BILL_LETTER: 'Recibo de un seguro privado',
    PHONE_BILL: 'Factura del teléfono',
  },
  DocumentsInfo: {
    ...accepted,
    DRIVING_LICENSE: 'Carné de conducir (si no lo has usado ya para identificarte)',
    IDENTITY_CARD: 'Documento de identidad en papel (si no lo has usado ya para identificarte)',
    DIGITAL_IDENTITY_CARD: 'Documento de identidad electrónico (si no lo has usado ya para identificarte)',
  },
  UploadDocumentPage: {
    title: 'Sube un documento',
    others: 'Otros',
    actions: {
      uploadDocument: {
        success: '¡Documento subido!',
        error: 'No hemos podido subir el documento. Inténtalo de nuevo.',
      },
    },
  },
  UploadDocumentInstructions: {
    info: 'Ten a mano uno de estos documentos:',
    documentsAcceptedTitle: 'Documentos que aceptamos',
    documentsNotAcceptedTitle: 'Documentos que no aceptamos',
    verifiedYetQuestion: '¿Ya has verificado tu cuenta?',
    verifiedYetDescription:
      'Por las normas europeas en vigor desde el 01/01/2020, nuestra entidad financiera tiene que comprobar dónde vives. Sigue los próximos pasos para verificarlo.',
  },
  UploadDocumentType: {
    description:
      'Nuestro proveedor de pagos lo necesita para saber quién eres antes de tu primer retiro.\n\n¿Qué documento quieres subir?',
    select: 'Elige el tipo de documento:',
  },
  UploadDocumentHow: {
    title: '¡Así sale bien la foto!',
    image: {
      0: 'Los datos tienen que leerse bien, sin desenfoque',
      1: 'Pon el documento en una mesa, sin nada alrededor',
      2: 'Evita los reflejos y no inclines ni dobles el documento',
      3: 'Así tiene que quedar',
    },
  },
  UploadDocument: {
    frontTitle: 'Sube el anverso del documento',
    backTitle: 'Sube el reverso del documento',
    additionalFrontTitle: 'Sube el anverso del documento adicional',
    additionalBackTitle: 'Sube el reverso del documento adicional',
    info: 'Los datos de tu cuenta de Mivelo tienen que ser los mismos que los del documento; si no, no podremos validar tu cuenta bancaria.\n\nEn el documento tiene que aparecer tu dirección.\n\nSube una foto en color, en formato JPEG o PNG.',
    pick: 'Haz o elige una foto',
    change: 'Elegir otra foto',
    upload: 'Subir',
  },
} satisfies typeof en;
