const texts = {
  title: 'Solicitud aceptada',
  description:
    'Verás a otra persona en tu grupo en cuanto pague su cuota.\n\nEl chat es el lugar para saludar y explicar cómo funciona el servicio.',
  button: 'Ir al chat',
};

export default texts;
