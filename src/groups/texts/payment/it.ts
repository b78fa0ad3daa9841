import type en from './en';

const otherPrice =
  'La tua quota è pagata. È costata && invece di &&: nello stesso momento lo sconto è andato a un altro pagamento.';

export default {
  QuotaSentModal: {
    title0: 'Sei dentro!',
    description0: 'La tua quota è pagata. Saluta l’admin nella chat del gruppo.',
    otherPrice,
    title1: 'Ottieni l’accesso',
    description1: 'L’admin ti dà l’accesso, nel gruppo o in chat.',
    credentials: 'L’accesso è già pronto: premi && nel gruppo.',
    title2: 'Qualcosa non funziona?',
    description2: 'Scrivi prima all’admin. Se non si risolve, puoi chiedere un rimborso.',
    button: 'Avanti',
    buttonEnd: 'Fatto',
  },
  RenewSentModal: {
    title: 'Quota rinnovata!',
    description: 'Hai rinnovato la tua partecipazione a &&, il gruppo di &&',
    otherPrice,
    button: 'Ho capito',
  },
  ShareRefusedModal: {
    title: 'La tua quota non è pagata',
    description: '&&\n\nNon hai pagato nulla per &&.',
    titleUnknown: 'Non sappiamo se la tua quota è pagata',
    unknown: 'Non troviamo il tuo pagamento per &&. Guarda lo storico dei pagamenti prima di riprovare.',
    button: 'Riprova',
  },
} satisfies typeof en;
