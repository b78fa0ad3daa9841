const texts = {
  between: 'La data deve essere compresa tra il && e il &&',
  bool: 'Devi selezionare questa casella',
  eq: 'Deve essere uguale al campo precedente',
  incl: 'Scegli uno dei suggerimenti',
  max: 'È troppo lungo: il massimo di caratteri è $$',
  maxNumber: 'Il valore massimo è &&',
  min: 'È troppo corto: il minimo di caratteri è $$',
  minNumber: 'Il valore minimo è &&',
};

export default texts;
