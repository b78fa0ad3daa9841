/*
 * Gives the Spanish wording for the personal data form, its save results and its field errors, in
 * the structure set by the English texts.
 */
import type en from './en';

/**
 * The limits named here are plain text: "al menos 2 letras" for the names and "4 últimas cifras"
 * for ssn.len. Nothing ties them to the validation, so if a limit changes, these sentences have to
 * be changed by hand in each language.
 */
export default {
  EditFinancialDetailsPage: {
    title: 'Datos personales',
    info: 'Danos estos datos para verificar tu cuenta',
    labels: {
      firstName: 'Nombre',
      lastName: 'Apellido',
      birthday: 'Fecha de nacimiento',
      addressOfResidence: 'Dirección de residencia',
      address: 'Dirección',
      city: 'Ciudad',
      postalCode: 'Código postal',
      ssn: 'Código SSN',
      saveButton: 'Guardar',
    },
    actions: {
      saveFinancialDetails: {
        success: '¡Tus datos están guardados!',
        error: 'Rellena todos los campos',
        failure: 'No hemos podido guardar tus datos. Inténtalo de nuevo.',
      },
    },
  },
  EditFinancialDetailsData: {
    errors: {
      firstName: {
        equalsLastName: 'El nombre y el apellido no pueden ser iguales',
        invalidName: 'El nombre no es válido',
        isEmpty: 'El nombre necesita al menos 2 letras',
      },
      lastName: {
        equalsFirstname: 'El apellido y el nombre no pueden ser iguales',
        invalidName: 'El apellido no es válido',
        isEmpty: 'El apellido necesita al menos 2 letras',
      },
      birthday: { invalidDate: 'La fecha de nacimiento no es válida' },
      address: { isEmpty: 'Escribe tu dirección' },
      city: { isEmpty: 'Escribe tu ciudad' },
      postalCode: { isEmpty: 'Escribe el código postal' },
      ssn: {
        len: 'Escribe las 4 últimas cifras de tu número de la Seguridad Social (SSN)',
        onlyNumbers: 'El SSN solo puede tener cifras (0-9)',
      },
    },
  },
} satisfies typeof en;
