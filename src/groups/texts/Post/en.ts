const texts = {
  friendTitle: 'Friends',
  familyTitle: 'Family',
  rommateTitle: 'Same household',
  teammateTitle: 'Work team',
  groupMembers: 'Group members',
  headerSpots: 'Free slots',
  headerSpotsAdmin: 'Members',
  helpHowAdmin: 'What happens now?',
  helpHowJoiner: 'What happens now?',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Post: typeof texts;
  }
}
