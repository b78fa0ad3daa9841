import type en from './en';

const leaving =
  'L’istituto che gestisce i nostri pagamenti lascerà presto il tuo Paese. Da allora nessuno potrà più registrarsi o pagare. I tuoi gruppi attivi sono sospesi e si chiudono 25 giorni dopo l’ultimo pagamento.';
const auto = 'Quando tutti i tuoi gruppi saranno chiusi, ti mandiamo noi i soldi del tuo Wallet.';
const ask = 'Quando potrai prelevare tutti i tuoi soldi, chiedi il trasferimento con il pulsante qui sotto.';
const note = 'I trasferimenti possono richiedere un po’ di tempo. Grazie per la pazienza.';
const title = 'Mivelo presto non sarà più disponibile nel tuo Paese';
const link = 'Scrivi al supporto';
const closing = {
  title,
  description1: `${leaving}\n\n${auto}`,
  description2: note,
  button: 'Ho capito',
  link,
};
const stop = 'Tra poco nel tuo Paese non ci saranno più pagamenti';

export default {
  AccountWallet: {
    updatedPolicy:
      'Il documento non è valido. Carica di nuovo un documento d’identità per verificare il tuo account.',
    Error: {
      header: 'Non siamo riusciti a verificare la tua identità.\nEcco cosa non va:',
      footer: 'Se l’errore non è reale o si ripete, scrivi al supporto con il pulsante di aiuto.',
    },
    infoBox: {
      link,
      body: {
        A: `${stop}. ${auto}`,
        B: `${stop}. Potrai chiedere il trasferimento dei tuoi soldi quando saranno tutti prelevabili.`,
        J: `${stop}. ${auto}`,
        unknown: stop,
      },
    },
    'Must specify two documents of different types': 'Servono due documenti di tipo diverso.',
    'Provided identity information could not be verified': 'Non è stato possibile verificare i tuoi dati.',
    'The address on the document does not match the address on the account':
      'L’indirizzo sul documento non è quello del tuo account.',
    'The dob on the document does not match the dob on the account':
      'La data di nascita sul documento non è quella del tuo account.',
    'The name on the document does not match the name on the account':
      'Il nome sul documento non è quello del tuo account.',
    'The document uploaded was invalid and is likely corrupted Please try uploading a new image':
      'Il file non è valido o è danneggiato. Carica un’altra immagine.',
    'The document has expired': 'Il documento è scaduto.',
    'The document supplied was not readable because it was a copy of the original document':
      'Non si legge: è una copia. Serve il documento originale.',
    'The document supplied was not readable because it was grayscale Please upload a color copy instead':
      'Non si legge in bianco e nero. Carica una foto a colori.',
    'The image supplied was not readable because it was grayscale Please upload a color copy instead':
      'Non si legge in bianco e nero. Carica una foto a colori.',
    'Scan failed': 'Non è stato possibile leggere il documento.',
    'The image supplied was identified to be fraudulent': 'L’immagine sembra falsa.',
    'The document is cropped or incomplete': 'Il documento è tagliato o incompleto.',
    'The document is missing the issue or expiry date': 'Manca la data di rilascio o di scadenza.',
    'The image supplied was not a valid document': 'L’immagine non è di un documento valido.',
    'The image supplied was damaged or manipulated': 'L’immagine è danneggiata o ritoccata.',
    'The document supplied was not readable because the back of the document was not provided':
      'Manca il retro del documento.',
    'The document supplied was not readable It may have been too blurry or not well lit':
      'Non si legge: la foto è sfocata o poco illuminata.',
    'The image supplied was not readable It may have been too blurry or not well lit':
      'Non si legge: la foto è sfocata o poco illuminata.',
    'The ID type is not supported': 'Questo tipo di documento non è accettato.',
    'The document supplied was not readable because the front of the document was not provided':
      'Manca il fronte del documento.',
    'The document type is not supported': 'Questo tipo di documento non è accettato.',
  },
  ClosedCountryNotice: {
    A: closing,
    B: { ...closing, description1: `${leaving}\n\n${ask}`, button: 'Chiedi il trasferimento' },
    J: closing,
  },
  ForcedPayoutNotice: {
    title: 'Avviso importante',
    description:
      'Stiamo controllando se il tuo account rispetta i Termini d’uso. Nel frattempo puoi solo usare il Wallet, verificare il tuo account e prelevare il credito disponibile.\n\nLe quote ricevute negli ultimi 25 giorni sono bloccate. Aspetta la fine del controllo.',
    button: 'Ho capito',
  },
} satisfies typeof en;
