const texts = {
  address: 'Escreve uma morada válida',
  city: 'Escreve uma cidade válida',
  default: 'O formato não é válido',
  email: 'Escreve um email válido',
  iban: 'Só pode ter letras e números',
  name: 'Não pode ter caracteres especiais',
  number: 'Tem de ser um número',
  password: 'A palavra-passe deve ter pelo menos uma minúscula, uma maiúscula e um número',
  surname: 'Não pode ter caracteres especiais',
};

export default texts;
