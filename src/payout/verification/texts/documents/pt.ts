/*
 * Gives the Portuguese wording for choosing, photographing and uploading a document. The names
 * shared by the two document lists are kept in one table, and the exported object combines them
 * with the texts of the upload steps. Its shape has to match the English one.
 */
import type en from './en';

/**
 * A key that exists only in this table isn't reported by the check below, because TypeScript
 * doesn't look for excess properties in an object built with a spread. Add or rename a document in
 * the English file first, then here.
 */
const accepted = {
  PASSPORT: 'Passaporte',
  DRIVING_LICENSE: 'Carta de condução',
  IDENTITY_CARD: 'Bilhete de identidade em papel',
  DIGITAL_IDENTITY_CARD: 'Cartão de identidade eletrónico',
  BOAT_LICENSE: 'Carta de navegador',
  WEAPON_LICENSE: 'Licença de porte de arma',
  PENSION_BOOK: 'Caderneta de pensionista',
  STATE_ISSUED_CARD: 'Cartão de identidade estatal',
  RESIDENT_PERMIT_US: 'Autorização de residência / Green Card',
  BORDER_CROSSING_CARD: 'Cartão de passagem de fronteira',
  CHILD_CARD: 'Cartão de identidade de criança',
  NYC_CARD: 'Cartão NYC',
  US_VISA_CARD: 'Visto dos Estados Unidos',
  BIRTH_CERTIFICATE: 'Certidão de nascimento',
  RESIDENT_PERMIT: 'Autorização de residência',
  CITIZEN_CARD: 'Cartão de cidadão',
  ELECTORAL_ID: 'Cartão de eleitor',
  VALIDATE_UK: 'Validate UK',
};

/**
 * The \n\n pairs separate paragraphs: UploadDocument.info has two of them and so three paragraphs,
 * on matching data, the address and the photo format. Keep them when rewording, so that the
 * languages stay parallel. The notes in DocumentsInfo follow the gender of the noun: "não a
 * usaste" for "Carta", "não o usaste" for "Bilhete" and "Cartão".
 */
export default {
  Documents: {
    ...accepted,
    RENTAL_AGREEMENT: 'Contrato de arrendamento',
    SERVICE_ACCEPTANCE_LETTER: 'Carta de um serviço de streaming',
    PRIVATE_BILL_LETTER: 'Recibo de um seguro privado',
    PHONE_BILL: 'Fatura do telefone',
  },
  DocumentsInfo: {
    ...accepted,
    DRIVING_LICENSE: 'Carta de condução (se ainda não a usaste para te identificares)',
    IDENTITY_CARD: 'Bilhete de identidade em papel (se ainda não o usaste para te identificares)',
    DIGITAL_IDENTITY_CARD: 'Cartão de identidade eletrónico (se ainda não o usaste para te identificares)',
  },
  UploadDocumentPage: {
    title: 'Carrega um documento',
    others: 'Outros',
    actions: {
      uploadDocument: {
        success: 'Documento carregado!',
        error: 'Não conseguimos carregar o documento. Tenta de novo.',
      },
    },
  },
  UploadDocumentInstructions: {
    info: 'Tem à mão um destes documentos:',
    documentsAcceptedTitle: 'Documentos que aceitamos',
    documentsNotAcceptedTitle: 'Documentos que não aceitamos',
    verifiedYetQuestion: 'Já verificaste a tua conta?',
    verifiedYetDescription:
      'Pelas normas europeias em vigor desde 01/01/2020, a nossa instituição financeira tem de confirmar onde moras. Segue os próximos passos da verificação.',
  },
  UploadDocumentType: {
    description:
      'O nosso fornecedor de pagamentos precisa disto para saber quem és antes do teu primeiro levantamento.\n\nQue documento queres carregar?',
    select: 'Escolhe o tipo de documento:',
  },
  UploadDocumentHow: {
    title: 'Assim a fotografia fica bem!',
    image: {
      0: 'Os dados têm de se ler bem, sem estarem desfocados',
      1: 'Põe o documento numa mesa, sem nada à volta',
      2: 'Evita os reflexos e não inclines nem dobres o documento',
      3: 'É assim que deve ficar',
    },
  },
  UploadDocument: {
    frontTitle: 'Carrega a frente do documento',
    backTitle: 'Carrega o verso do documento',
    additionalFrontTitle: 'Carrega a frente do documento adicional',
    additionalBackTitle: 'Carrega o verso do documento adicional',
    info: 'Os dados da tua conta Mivelo têm de ser iguais aos do documento; se não, não podemos validar a tua conta bancária.\n\nA tua morada tem de aparecer no documento.\n\nCarrega uma fotografia a cores, em formato JPEG ou PNG.',
    pick: 'Tira ou escolhe uma fotografia',
    change: 'Escolher outra fotografia',
    upload: 'Carregar',
  },
} satisfies typeof en;
