const texts = {
  button: 'Atualizar agora',
  description:
    'A app que estás a usar não está atualizada.\n\nCarrega em baixo para mudares para a versão mais recente.',
  title: 'Nova versão disponível',
  progress: 'A descarregar: {{share}}%',
  failed: 'Não conseguimos descarregar a nova versão. Verifica a ligação e tenta de novo.',
  typed: 'O que escreveste aqui perde-se com a atualização. Copia-o antes, se precisares.',
};

export default texts;
