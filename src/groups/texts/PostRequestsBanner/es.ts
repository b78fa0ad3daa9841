const texts = {
  title: '¡Tienes solicitudes pendientes para este grupo!',
  button: 'Ver todas',
};

export default texts;
