const texts = {
  friendTitle: 'Amigos',
  familyTitle: 'Família',
  rommateTitle: 'Mesma casa',
  teammateTitle: 'Equipa de trabalho',
  groupMembers: 'Participantes do grupo',
  headerSpots: 'Lugares livres',
  headerSpotsAdmin: 'Participantes',
  helpHowAdmin: 'E agora?',
  helpHowJoiner: 'E agora?',
};

export default texts;
