const texts = {
  titleAdmin: 'E adesso?',
  titleJoiner: 'Come funziona?',
  button: 'Ho capito',
  one: {
    admin: {
      title: 'Ricevi le richieste',
      description: 'Ti avvisiamo ogni volta che qualcuno vuole entrare nel tuo gruppo',
    },
    joiner: {
      title: 'Di’ che relazione avete',
      description: 'Conferma che relazione hai con chi paga l’abbonamento',
    },
  },
  two: {
    admin: {
      title: 'Condividi e risparmia',
      description: 'Dai il benvenuto ai nuovi partecipanti e spiega come usare il servizio',
    },
    joiner: {
      title: 'Invia la richiesta',
      description: 'Chiedi di entrare nel gruppo e aggiungi un metodo di pagamento',
    },
  },
  three: {
    admin: {
      title: 'Rispondi in fretta',
      description: 'Quando accetti una richiesta, quella persona può pagare la quota ed entrare nel gruppo',
    },
    joiner: {
      title: 'Chat privata',
      description: 'Se l’admin accetta la tua richiesta, entri nel gruppo e puoi scrivere agli altri',
    },
  },
};

export default texts;
