const texts = {
  button: 'Entendido',
  description: '¡Felicidades! Has recibido un cupón de && para empezar a compartir.',
  title: '¡Un regalo para ti!',
};

export default texts;
