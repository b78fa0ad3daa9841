/*
 * Spanish texts of the home page and its tutorial.
 */
import type en from './en';

/**
 * The `\n` separates the explanation of a card from the hint to tap it.
 */
export default {
  'home-title': 'Tu Network',
  'home-subtitle': '¿Qué quieres compartir?',
  'home-others-carousels-title': 'Otras personas de la Network:',
  'tutorial-network-sharing-group-title': 'Esta es la Network',
  'tutorial-network-sharing-group-content':
    'Cada tarjeta es un grupo que ha creado otra persona en Mivelo.\nToca una para ver los detalles.',
  'tutorial-next': 'Continuar',
} satisfies typeof en;
