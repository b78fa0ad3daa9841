const texts = {
  title: 'Definições do grupo',
  cover: 'Mudar a capa',
  availabilityTitle: 'Número máximo de participantes',
  availabilityPlaceholder: 'Escolhe um número',
  visibilityTitle: 'Visibilidade do grupo',
  visibilityPublicTitle: 'Público',
  visibilityPrivateTitle: 'Privado',
  buttonConfirm: 'Confirmar',
  buttonDelete: 'Fechar o grupo',
  migrate: 'Mudar de plano',
};

export default texts;
