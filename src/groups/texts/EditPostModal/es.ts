const texts = {
  title: 'Ajustes del grupo',
  cover: 'Cambiar la portada',
  availabilityTitle: 'Número máximo de participantes',
  availabilityPlaceholder: 'Elige un número',
  visibilityTitle: 'Visibilidad del grupo',
  visibilityPublicTitle: 'Público',
  visibilityPrivateTitle: 'Privado',
  buttonConfirm: 'Confirmar',
  buttonDelete: 'Cerrar el grupo',
  migrate: 'Cambiar de plan',
};

export default texts;
