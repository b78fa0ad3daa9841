const texts = {
  title: 'Completa tu registro',
  dateOfBirth: 'Fecha de nacimiento',
  countryResidence: 'País',
  stateResidence: 'Estado',
  cityResidence: 'Ciudad',
  promoCode: '¿Tienes un código promocional?',
  informativeMessage: 'Tú decides si te escribimos. Puedes cambiar de idea en tus ajustes.',
  checkBox: 'Quiero recibir novedades y ofertas de Mivelo',
  button: 'Continuar',
  isUnderAge: 'Para crear una cuenta en Mivelo debes tener al menos 18 años',
  day: 'Día',
  month: 'Mes',
  orText: 'o',
  year: 'Año',
  countryTitle: '¿Dónde vives?',
  insertPromoCode: 'Código promocional',
  question: 'Inicia sesión',
  Tos: {
    first: 'Acepto los',
    second: 'Términos de uso',
    third: 'y he leído la',
    fourth: 'Política de privacidad',
  },
  Errors: {
    Name: {
      is: 'El nombre solo puede tener letras',
      equalsSurname: 'El nombre no puede ser igual que el apellido',
      alpha: 'El nombre solo puede tener letras',
      name_min_len: 'El nombre debe tener al menos 2 caracteres',
    },
    Surname: {
      is: 'El apellido solo puede tener letras',
      equalsName: 'El apellido no puede ser igual que el nombre',
      alpha: 'El apellido solo puede tener letras',
      surname_min_len: 'El apellido debe tener al menos 2 caracteres',
    },
    Email: {
      regexp: 'Escribe un correo válido',
    },
    Password: {
      min_len: 'Al menos 8 caracteres',
      max_len: '40 caracteres como máximo',
      number: 'Al menos un número',
      symbol: 'Al menos un símbolo',
      lower: 'Al menos una minúscula',
      upper: 'Al menos una mayúscula',
    },
    Country: {
      isEmpty: 'Elige un país',
    },
    State: {
      isEmpty: 'Elige un estado',
    },
    City: {
      isEmpty: 'Elige una ciudad',
    },
  },
};

export default texts;
