const texts = {
  title: 'Muda o nome do grupo',
  description:
    'Os grupos familiares já podem ter um título próprio, para que os participantes vejam que serviço se partilha.',
  placeholder: 'Título do grupo',
  save: 'Guardar',
  skip: 'Agora não',
};

export default texts;
