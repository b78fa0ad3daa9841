const texts = {
  title: 'Gruppo personalizzato',
  description:
    'Tutti i dettagli di questo gruppo li decide l’admin.\nSe noti qualcosa di strano o illecito, segnalalo al supporto',
  button: 'Continua',
};

export default texts;
