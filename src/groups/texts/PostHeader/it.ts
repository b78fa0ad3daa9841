const texts = {
  annual: 'All’anno',
  monthly: 'Al mese',
  created: 'Gruppo creato il',
  badgeShield: {
    inside: 'Pagamento protetto: se il servizio non funziona, chiedi il rimborso',
    visitor: 'Paghi solo quando l’admin accetta la tua richiesta, e il pagamento è protetto',
    calendar: 'Avrai accesso al prodotto o servizio:\n&&',
  },
};

export default texts;
