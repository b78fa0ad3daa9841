const texts = {
  title: '¡No te pierdas los mensajes importantes!',
  description: 'Pulsa “Permitir” arriba a la izquierda para recibir los mensajes en tiempo real',
  onPhone: 'Pulsa “Permitir” para recibir los mensajes en tiempo real',
  asks: 'quiere',
  question: 'Mostrar notificaciones',
  allow: 'Permitir',
  block: 'Bloquear',
};

export default texts;
