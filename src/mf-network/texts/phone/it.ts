import type en from './en';

export default {
  Create: {
    phone: {
      title: 'Verifica il tuo numero di telefono',
      placeholder: 'Numero di telefono',
      prefix: 'Prefisso',
      send: 'Invia il codice',
      invalid: 'Non siamo riusciti a inviarti il codice. Controlla il numero e riprova.',
      whatsapp: 'Non voglio messaggi WhatsApp sui miei gruppi',
      description: {
        title: 'A cosa serve?',
        body: 'Chi entra nel tuo gruppo paga te. Per questo controlliamo che tu sia chi dici di essere.',
      },
    },
    email: {
      title: 'Prima verifica la tua email',
      description:
        'Prima di inviarti il codice dobbiamo verificare la tua email. Cerca il nostro messaggio nella posta in arrivo o chiedici di inviarlo di nuovo.',
      tryAgainButton: 'L’ho verificata',
      resendButton: 'Invia di nuovo l’email',
      verificationError: 'La tua email non è ancora verificata',
      resendError: 'Non siamo riusciti a inviare l’email. Riprova più tardi.',
    },
    codeValidation: {
      title: 'Inserisci il codice',
      phoneNumber: 'L’abbiamo inviato al {{cellphone}}',
      placeholder: 'Codice',
      verify: 'Verifica e crea il gruppo',
      confirmed: 'Il {{cellphone}} è verificato',
      resend: 'Reinvia il codice',
      maxRequest: 'Non siamo riusciti a inviarti un altro codice. Riprova più tardi.',
      failed: 'Non siamo riusciti a controllare il codice. Riprova.',
      invalid_code: 'Il codice è sbagliato. Riprova.',
      no_code_found: 'Questo codice non è più valido. Chiedine un altro.',
      too_many_tries: 'Troppi tentativi. Chiedi un altro codice.',
      too_many_request: 'Hai chiesto troppi codici. Aspetta un po’ e riprova.',
      alreadyVerified: 'Questo numero di telefono appartiene già a un account',
    },
  },
} satisfies typeof en;
