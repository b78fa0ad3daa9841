import type en from './en';

export default {
  'notifications-completed-group': 'El grupo está completo y ahora no puedes enviar solicitudes',
} satisfies typeof en;
