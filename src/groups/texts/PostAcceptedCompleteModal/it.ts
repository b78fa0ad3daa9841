const texts = {
  title: 'Non ci sono più posti liberi',
  description: {
    body: 'Ci dispiace, il gruppo è al completo.\nL’admin ha accettato la tua richiesta, ma un’altra persona ha pagato prima di te e ha preso l’ultimo posto.\n\n\n&&\n\n1. Cerca un altro gruppo e invia la tua richiesta\n\n2. Quando la accettano, paga subito per non perdere il posto',
    footer: 'Cosa puoi fare adesso?',
  },
  button: 'Cerca un altro gruppo',
};

export default texts;
