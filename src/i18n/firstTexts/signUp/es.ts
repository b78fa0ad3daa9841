import logIn from '../logIn/es';
import type en from './en';

const { LoginOrSignup } = logIn;

export default {
  CityAutoCompleteField: {
    Errors: {
      state: 'Esta ciudad no está en el estado que has elegido',
    },
  },
  MissingSignupInfoPage: {
    ...LoginOrSignup.CompleteSignup,
    button: 'Continuar',
    Tos: {
      first: 'Acepto los',
      second: 'Términos de uso',
      third: 'y he leído la',
      fourth: 'Política de privacidad',
    },
    Errors: LoginOrSignup.Errors,
  },
  Regex: {
    address: 'Escribe una dirección válida',
    city: 'Escribe una ciudad válida',
    default: 'El formato no es válido',
    email: 'Escribe un correo válido',
    iban: 'Solo puede tener letras y números',
    name: 'No puede tener caracteres especiales',
    number: 'Tiene que ser un número',
    password: 'La contraseña debe tener al menos una minúscula, una mayúscula y un número',
    surname: 'No puede tener caracteres especiales',
  },
  Validation: {
    between: 'La fecha debe estar entre el && y el &&',
    bool: 'Tienes que marcar esta casilla',
    eq: 'Debe coincidir con el campo anterior',
    incl: 'Elige una de las opciones sugeridas',
    max: 'Máximo de caracteres: $$',
    maxNumber: 'El valor máximo es &&',
    min: 'Mínimo de caracteres: $$',
    minNumber: 'El valor mínimo es &&',
  },
} satisfies typeof en;
