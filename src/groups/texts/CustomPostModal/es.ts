const texts = {
  title: 'Grupo personalizado',
  description:
    'El admin decide todos los detalles de este grupo.\nSi ves algo raro o ilícito, avisa al soporte',
  button: 'Continuar',
};

export default texts;
