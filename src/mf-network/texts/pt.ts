import type en from './en';

export default {
  'notifications-completed-group': 'O grupo está completo e agora não podes enviar pedidos',
} satisfies typeof en;
