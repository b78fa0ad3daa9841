const texts = {
  title: 'Pedir un reembolso',
  description: 'Cuéntanos qué ha fallado. También lo lee el admin del grupo.',
  message: 'Motivo',
  messagePlaceholder: '¿Por qué quieres recuperar tu cuota?',
  max: 'Caracteres disponibles: %%',
  button: 'Enviar',
};

export default texts;
