const texts = {
  title: 'Tienes solicitudes pendientes',
  button: 'Ver todas',
};

export default texts;
