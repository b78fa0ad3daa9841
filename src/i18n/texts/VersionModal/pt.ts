const texts = {
  button: 'Atualizar agora',
  description:
    'A app que estás a usar não está atualizada.\n\nCarrega em baixo para mudares para a versão mais recente.',
  title: 'Nova versão disponível',
};

export default texts;
