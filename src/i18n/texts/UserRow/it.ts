const texts = {
  profile: 'Profilo di {{name}}',
  accept: 'Accetta {{name}}',
  contact: 'Scrivi a {{name}}',
  add: 'Aggiungi {{name}}',
  invite: 'Invita {{name}}',
  invited: 'Invito inviato a {{name}}',
  remove: 'Rimuovi {{name}}',
};

export default texts;
