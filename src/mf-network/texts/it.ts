import type en from './en';

export default {
  'notifications-completed-group': 'Il gruppo è al completo e ora non puoi inviare richieste',
} satisfies typeof en;
