import type en from './en';

export default {
  CityAutoCompleteField: {
    Errors: {
      state: 'Esta ciudad no está en el estado que has elegido',
    },
  },
  MissingSignupInfoPage: {
    title: 'Completa tu registro',
    button: 'Continuar',
  },
  Regex: {
    email: 'Escribe un correo válido',
  },
} satisfies typeof en;
