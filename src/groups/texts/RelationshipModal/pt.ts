const texts = {
  title: 'Relação',
  description: 'Escolhe a relação que tens com esta pessoa',
  button: 'Enviar',
};

export default texts;
