const texts = {
  title: 'Remover do grupo',
  description: 'Se continuares, esta pessoa sai do teu grupo quando expirar a última quota que pagou &&',
};

export default texts;
