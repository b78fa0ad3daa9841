import type en from './en';

export default {
  'notifications-completed-group': 'O grupo está completo e agora não podes enviar pedidos',
  SharingCard: {
    'free-availability': 'LUGARES LIVRES',
    frequency: 'POR MÊS',
    frequency_annual: 'POR ANO',
    'frequency-one': 'ESTE MÊS',
    'frequency-one_annual': 'ESTE ANO',
  },
} satisfies typeof en;
