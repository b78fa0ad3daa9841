const texts = {
  empty: {
    title: 'Fechar o grupo',
    description: 'Queres mesmo fechar o teu grupo?',
  },
  full: {
    title: 'Suspender o grupo',
    description:
      'Antes de continuares: os participantes têm de poder usar o serviço até &&\n\nDepois saem do grupo, que se fecha sozinho\n\n&&\nSe tiverem problemas com o serviço, têm direito a um reembolso',
    remember: 'Lembra-te!',
  },
};

export default texts;
