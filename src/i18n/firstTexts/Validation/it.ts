const texts = {
  between: 'La data deve essere compresa tra il && e il &&',
  bool: 'Devi selezionare questa casella',
  eq: 'Deve essere uguale al campo precedente',
  incl: 'Scegli uno dei suggerimenti',
  max: 'Numero massimo di caratteri: $$',
  maxNumber: 'Il valore massimo è &&',
  min: 'Numero minimo di caratteri: $$',
  minNumber: 'Il valore minimo è &&',
};

export default texts;
