const texts = {
  title: 'Ya no quedan puestos libres',
  description: {
    body: 'Lo sentimos, el grupo está completo.\nEl admin aceptó tu solicitud, pero otra persona pagó antes que tú y ocupó el último puesto.\n\n\n&&\n\n1. Busca otro grupo y envía tu solicitud\n\n2. Cuando la acepten, paga enseguida para no perder tu puesto',
    footer: '¿Qué puedes hacer ahora?',
  },
  button: 'Buscar otro grupo',
};

export default texts;
