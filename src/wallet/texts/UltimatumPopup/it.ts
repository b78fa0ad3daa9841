const texts = {
  SEND_ULTIMATUM: {
    title: 'AVVISA L’ADMIN',
    description1: 'Prima di lasciare questo gruppo, manda un avviso al suo admin',
    description2:
      'L’admin riceverà un SMS o un messaggio WhatsApp che gli spiega che ti serve aiuto con l’abbonamento condiviso.',
    cta: 'AVANTI',
  },
  WRITE_MESSAGE: {
    title: 'SCRIVI L’AVVISO',
    description1: 'Chiederemo all’admin di aiutarti a usare il servizio condiviso.',
    label: 'Messaggio',
    placeholder: 'messaggio...',
    cta: 'INVIA',
  },
  WAITING_ADMIN: {
    title: 'AVVISO INVIATO',
    description1: 'Abbiamo mandato un SMS o un messaggio WhatsApp all’admin di questo gruppo.',
    description2: 'Aspetta che l’admin ti aiuti.',
    description3: 'Importante: puoi chiedere un rimborso 12 ore dopo l’invio di questo avviso',
    cta: 'HO CAPITO',
  },
  ADMIN_ALERT: {
    title: 'HAI RICEVUTO UN AVVISO',
    someone: 'Un partecipante',
    description1: ' ti ha mandato un avviso nella chat del tuo gruppo',
    label: 'Messaggio',
    cta: 'DAGLI UNA MANO',
    key_missing_message: 'Guarda nella chat del gruppo.',
  },
};

export default texts;
