const texts = {
  back: 'Voltar',
  close: 'Fechar',
  retry: 'Tentar de novo',
};

export default texts;
