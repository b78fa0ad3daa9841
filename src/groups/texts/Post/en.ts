const texts = {
  infoBox: {
    attention: 'Attention!',
    body: 'Mivelo is closing in your country. You can use your groups until your share runs out, but nobody can join or pay any more.',
    link: 'Read what happens now',
  },
  friendTitle: 'Friends',
  familyTitle: 'Family',
  rommateTitle: 'Same household',
  teammateTitle: 'Work team',
  groupMembers: 'Group Members',
  headerSpots: 'Free slots',
  headerSpotsAdmin: 'Members',
  helpHowAdmin: 'What happens now?',
  helpHowJoiner: 'What happens now?',
  buttonCancelSuspension: 'Reactivate the group',
  buttonConfirm: 'Confirm the payment',
  buttonJoin: 'Join the group',
  buttonJoined: 'Open the chat',
  buttonKicked: 'Removed from the group',
  buttonOwned: 'Share the group',
  buttonPay: 'Go to payment',
  buttonPayFull: 'The group is full',
  buttonPaySummary: 'Pay your share',
  buttonPending: 'Request sent',
  buttonRenew: 'Renew your share',
  buttonSubmitted: 'Payment in progress',
  buttonSuspended: 'Suspended',
  buttonUnsubscribable: 'Closed to new members',
  buttonVaultlet: 'See the credentials',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Post: typeof texts;
  }
}
