const texts = {
  profile: 'Perfil de {{name}}',
  accept: 'Aceptar a {{name}}',
  contact: 'Escribir a {{name}}',
  add: 'Añadir a {{name}}',
  invite: 'Invitar a {{name}}',
  invited: 'Invitación enviada a {{name}}',
  remove: 'Quitar a {{name}}',
};

export default texts;
