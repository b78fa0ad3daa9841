/*
 * Portuguese texts of the home page and its tutorial.
 */
import type en from './en';

/**
 * "Rede" translates the name Network in three of these texts, so keep them consistent.
 */
export default {
  'home-title': 'A tua Rede',
  'home-subtitle': 'O que queres partilhar?',
  'home-others-carousels-title': 'Outras pessoas da Rede:',
  'tutorial-network-sharing-group-title': 'Esta é a Rede',
  'tutorial-network-sharing-group-content':
    'Cada cartão é um grupo criado por outra pessoa na Mivelo.\nToca num para veres os detalhes.',
  'tutorial-next': 'Continuar',
} satisfies typeof en;
