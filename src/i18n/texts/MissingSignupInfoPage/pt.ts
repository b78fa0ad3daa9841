const texts = {
  title: 'Conclui o registo',
  dateOfBirth: 'Data de nascimento',
  countryResidence: 'País',
  stateResidence: 'Estado',
  cityResidence: 'Cidade',
  promoCode: 'Tens um código promocional?',
  informativeMessage: 'És tu que decides se te escrevemos. Podes mudar de ideias nas definições.',
  checkBox: 'Quero receber novidades e ofertas da Mivelo',
  button: 'Continuar',
  isUnderAge: 'Para criares uma conta Mivelo tens de ter pelo menos 18 anos',
  day: 'Dia',
  month: 'Mês',
  orText: 'ou',
  year: 'Ano',
  countryTitle: 'Onde vives?',
  insertPromoCode: 'Código promocional',
  question: 'Inicia sessão',
  Tos: {
    first: 'Aceito os',
    second: 'Termos de utilização',
    third: 'e li a',
    fourth: 'Política de privacidade',
  },
  Errors: {
    Name: {
      is: 'O nome só pode ter letras',
      equalsSurname: 'O nome não pode ser igual ao apelido',
      alpha: 'O nome só pode ter letras',
      name_min_len: 'O nome tem de ter pelo menos 2 caracteres',
    },
    Surname: {
      is: 'O apelido só pode ter letras',
      equalsName: 'O apelido não pode ser igual ao nome',
      alpha: 'O apelido só pode ter letras',
      surname_min_len: 'O apelido tem de ter pelo menos 2 caracteres',
    },
    Email: {
      regexp: 'Escreve um email válido',
    },
    Password: {
      min_len: 'Pelo menos 8 caracteres',
      max_len: 'No máximo 40 caracteres',
      number: 'Pelo menos um número',
      symbol: 'Pelo menos um símbolo',
      lower: 'Pelo menos uma minúscula',
      upper: 'Pelo menos uma maiúscula',
    },
    Country: {
      isEmpty: 'Escolhe um país',
    },
    State: {
      isEmpty: 'Escolhe um estado',
    },
    City: {
      isEmpty: 'Escolhe uma cidade',
    },
  },
};

export default texts;
