/*
 * Gives the Italian wording for choosing, photographing and uploading a document. One table of
 * names feeds two lists, and the longer labels replace some of them in the second. The whole
 * object is then compared with the English type, so a text missing in Italian stops the
 * compilation.
 */
import type en from './en';

/**
 * The keys are identifiers and stay the same in each language; only the labels are translated.
 * RESIDENT_PERMIT and RESIDENT_PERMIT_US are separate entries, and the "Green Card" in the second
 * label is what tells the two apart for the user.
 */
const accepted = {
  PASSPORT: 'Passaporto',
  DRIVING_LICENSE: 'Patente di guida',
  IDENTITY_CARD: 'Carta d’identità cartacea',
  DIGITAL_IDENTITY_CARD: 'Carta d’identità elettronica',
  BOAT_LICENSE: 'Patente nautica',
  WEAPON_LICENSE: 'Porto d’armi',
  PENSION_BOOK: 'Libretto di pensione',
  STATE_ISSUED_CARD: 'Carta d’identità statale',
  RESIDENT_PERMIT_US: 'Permesso di soggiorno / Green Card',
  BORDER_CROSSING_CARD: 'Tessera di attraversamento della frontiera',
  CHILD_CARD: 'Documento d’identità per bambini',
  NYC_CARD: 'Tessera NYC',
  US_VISA_CARD: 'Visto degli Stati Uniti',
  BIRTH_CERTIFICATE: 'Certificato di nascita',
  RESIDENT_PERMIT: 'Permesso di soggiorno',
  CITIZEN_CARD: 'Tessera del cittadino',
  ELECTORAL_ID: 'Tessera elettorale',
  VALIDATE_UK: 'Validate UK',
};

/**
 * The captions under UploadDocumentHow.image have the keys 0 to 3, and their order carries
 * meaning: 0 to 2 are advice, while 3, "Ecco come deve essere", presents the result. A caption put
 * in between shifts the numbers in each language.
 */
export default {
  Documents: {
    ...accepted,
    RENTAL_AGREEMENT: 'Contratto d’affitto',
    SERVICE_ACCEPTANCE_LETTER: 'Lettera di un servizio di streaming',
    PRIVATE_BILL_LETTER: 'Ricevuta di un’assicurazione privata',
    PHONE_BILL: 'Bolletta del telefono',
  },
  DocumentsInfo: {
    ...accepted,
    DRIVING_LICENSE: 'Patente di guida (se non l’hai già usata per identificarti)',
    IDENTITY_CARD: 'Carta d’identità cartacea (se non l’hai già usata per identificarti)',
    DIGITAL_IDENTITY_CARD: 'Carta d’identità elettronica (se non l’hai già usata per identificarti)',
  },
  UploadDocumentPage: {
    title: 'Carica un documento',
    others: 'Altri',
    actions: {
      uploadDocument: {
        success: 'Documento caricato!',
        error: 'Non siamo riusciti a caricare il documento. Riprova.',
      },
    },
  },
  UploadDocumentInstructions: {
    info: 'Tieni a portata di mano uno di questi documenti:',
    documentsAcceptedTitle: 'Documenti che accettiamo',
    documentsNotAcceptedTitle: 'Documenti che non accettiamo',
    verifiedYetQuestion: 'Hai già verificato il tuo account?',
    verifiedYetDescription:
      'Per le norme europee in vigore dal 01/01/2020, il nostro istituto finanziario deve verificare dove abiti. Segui i prossimi passi della verifica.',
  },
  UploadDocumentType: {
    description:
      'Serve al nostro fornitore di pagamenti per sapere chi sei prima del tuo primo prelievo.\n\nQuale documento vuoi caricare?',
    select: 'Scegli il tipo di documento:',
  },
  UploadDocumentHow: {
    title: 'Così la foto riesce bene!',
    image: {
      0: 'I dati devono leggersi bene, senza sfocature',
      1: 'Metti il documento su un tavolo, senza niente intorno',
      2: 'Evita i riflessi e non inclinare né piegare il documento',
      3: 'Ecco come deve essere',
    },
  },
  UploadDocument: {
    frontTitle: 'Carica il fronte del documento',
    backTitle: 'Carica il retro del documento',
    additionalFrontTitle: 'Carica il fronte del documento aggiuntivo',
    additionalBackTitle: 'Carica il retro del documento aggiuntivo',
    info: 'I dati del tuo account Mivelo devono essere uguali a quelli del documento, altrimenti non possiamo validare il tuo conto bancario.\n\nSul documento deve esserci il tuo indirizzo.\n\nCarica una foto a colori, in formato JPEG o PNG.',
    pick: 'Scatta o scegli una foto',
    change: 'Scegli un’altra foto',
    upload: 'Carica',
  },
} satisfies typeof en;
