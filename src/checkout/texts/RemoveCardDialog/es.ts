const texts = {
  title: '¿Eliminar tu tarjeta?',
  description: 'Tendrás que escribirla de nuevo antes de tu próximo pago.',
};

export default texts;
