const texts = {
  friendTitle: 'Amici',
  familyTitle: 'Famiglia',
  rommateTitle: 'Stessa casa',
  teammateTitle: 'Colleghi',
  groupMembers: 'Partecipanti del gruppo',
  headerSpots: 'Posti liberi',
  headerSpotsAdmin: 'Partecipanti',
  helpHowAdmin: 'E adesso?',
  helpHowJoiner: 'E adesso?',
};

export default texts;
