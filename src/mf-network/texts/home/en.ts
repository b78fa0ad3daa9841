/**
 * English texts of the home page and its tutorial, whose keys the Spanish, Italian and Portuguese
 * files must match.
 */
export default {
  'home-title': 'Sharing Network',
  'home-subtitle': 'What do you want to share?',
  'home-others-carousels-title': 'Other Network users:',
  'tutorial-network-sharing-group-title': 'Welcome to the Network',
  'tutorial-network-sharing-group-content':
    'Each card represents a sharing group created by another user of Mivelo.\nClick on it to see the details.',
  'tutorial-next': 'Continue',
};
