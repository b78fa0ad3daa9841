const texts = {
  back: 'Voltar',
  button: 'PEDIR INSTRUÇÕES',
  description: 'Escreve o teu email e enviamos-te os passos para mudares a palavra-passe',
  emailPlaceholder: 'p. ex. alex@example.com',
  title: 'Esqueceste-te da palavra-passe?',
};

export default texts;
