const texts = {
  friendTitle: 'Amigos',
  familyTitle: 'Familia',
  rommateTitle: 'Misma casa',
  teammateTitle: 'Equipo de trabajo',
  groupMembers: 'Participantes del grupo',
  headerSpots: 'Puestos libres',
  headerSpotsAdmin: 'Participantes',
  helpHowAdmin: '¿Y ahora qué?',
  helpHowJoiner: '¿Y ahora qué?',
};

export default texts;
