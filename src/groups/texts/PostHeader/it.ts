const texts = {
  annual: 'All’anno',
  monthly: 'Al mese',
  badgeShield: {
    inside: 'Pagamento protetto: se il servizio non funziona, chiedi il rimborso',
    visitor: 'Paghi solo quando l’admin accetta la tua richiesta, e il pagamento è protetto',
  },
};

export default texts;
