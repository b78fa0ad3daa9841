import type en from './en';

export default {
  'notifications-completed-group': 'El grupo está completo y ahora no puedes enviar solicitudes',
  SharingCard: {
    'free-availability': 'PUESTOS LIBRES',
    frequency: 'AL MES',
    frequency_annual: 'AL AÑO',
    'frequency-one': 'ESTE MES',
    'frequency-one_annual': 'ESTE AÑO',
  },
} satisfies typeof en;
