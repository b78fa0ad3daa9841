const texts = {
  title: 'Eliminar o teu cartão?',
  description: 'Vais ter de o escrever de novo antes do próximo pagamento.',
};

export default texts;
