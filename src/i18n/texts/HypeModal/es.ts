const texts = {
  button: 'Entendido',
  description: 'Recuerda introducir el código && para recibir 10 € de regalo en HYPE',
  title: 'Un regalo de HYPE',
};

export default texts;
