const texts = {
  annual: 'All’anno',
  monthly: 'Al mese',
};

export default texts;
