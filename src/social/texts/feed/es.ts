import type en from './en';

export default {
  Notifications: {
    empty: 'No tienes notificaciones',
    readAll: 'Eliminar todas',
  },
  PushTutorial: {
    title: '¡No te pierdas los mensajes importantes!',
    description: 'Pulsa “Permitir” arriba a la izquierda para recibir los mensajes en tiempo real',
    onPhone: 'Pulsa “Permitir” para recibir los mensajes en tiempo real',
    asks: 'quiere',
    question: 'Mostrar notificaciones',
    allow: 'Permitir',
    block: 'Bloquear',
  },
} satisfies typeof en;
