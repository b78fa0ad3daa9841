/**
 * English network texts. In `SharingCard`, the plain frequency keys are monthly and the `_annual`
 * ones yearly.
 */
export default {
  'notifications-completed-group': "The group is full and you can't send requests right now",
  SharingCard: {
    'free-availability': 'FREE SLOTS',
    frequency: 'PER MONTH',
    frequency_annual: 'PER YEAR',
    'frequency-one': 'THIS MONTH',
    'frequency-one_annual': 'THIS YEAR',
  },
};
