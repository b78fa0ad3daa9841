const texts = {
  title: '¡Cuota renovada!',
  description: 'Has renovado tu participación en &&, el grupo de &&',
  button: 'Entendido',
};

export default texts;
