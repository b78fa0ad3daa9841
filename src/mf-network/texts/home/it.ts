/*
 * Italian texts of the home page and its tutorial.
 */
import type en from './en';

/**
 * "Toccane una" refers back to "scheda" before the `\n`, so both sentences change together.
 */
export default {
  'home-title': 'Il tuo Network',
  'home-subtitle': 'Cosa vuoi condividere?',
  'home-others-carousels-title': 'Altre persone del Network:',
  'tutorial-network-sharing-group-title': 'Questo è il Network',
  'tutorial-network-sharing-group-content':
    'Ogni scheda è un gruppo creato da un’altra persona su Mivelo.\nToccane una per vedere i dettagli.',
  'tutorial-next': 'Continua',
} satisfies typeof en;
