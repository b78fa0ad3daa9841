const texts = {
  profile: 'Perfil de {{name}}',
  accept: 'Aceitar {{name}}',
  contact: 'Escrever a {{name}}',
  add: 'Adicionar {{name}}',
  invite: 'Convidar {{name}}',
  invited: 'Convite enviado a {{name}}',
  remove: 'Remover {{name}}',
};

export default texts;
