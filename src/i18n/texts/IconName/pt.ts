const texts = {
  back: 'Voltar',
  close: 'Fechar',
  retry: 'Tentar de novo',
  password: 'mostrar ou ocultar a palavra-passe',
};

export default texts;
