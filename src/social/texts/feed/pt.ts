import type en from './en';

export default {
  Notifications: {
    empty: 'Não tens notificações',
    readAll: 'Eliminar todas',
  },
  PushTutorial: {
    title: 'Não percas as mensagens importantes!',
    description:
      'Carrega em “Permitir”, no canto superior esquerdo, para receberes as mensagens em tempo real',
    onPhone: 'Carrega em “Permitir” para receberes as mensagens em tempo real',
    asks: 'pretende',
    question: 'Mostrar notificações',
    allow: 'Permitir',
    block: 'Bloquear',
  },
} satisfies typeof en;
