import type en from './en';

export default {
  QuotaSentModal: {
    title0: 'Sei dentro!',
    description0: 'La tua quota è pagata. Saluta l’admin nella chat del gruppo.',
    title1: 'Ottieni l’accesso',
    description1: 'L’admin ti dà l’accesso, nel gruppo o in chat.',
    title2: 'Qualcosa non funziona?',
    description2: 'Scrivi prima all’admin. Se non si risolve, puoi chiedere un rimborso.',
    button: 'Avanti',
    buttonEnd: 'Vai alla chat',
  },
  RenewSentModal: {
    title: 'Quota rinnovata!',
    description: 'Hai rinnovato la tua partecipazione a &&, il gruppo di &&',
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
