const texts = {
  button: 'Ho capito',
  description: 'Ricordati di inserire il codice && per ricevere 10 € in regalo su HYPE',
  title: 'Un regalo da HYPE',
};

export default texts;
