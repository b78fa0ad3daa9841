import type en from './en';

export default {
  CardForm: {
    cardNumberTitle: 'Número de tarjeta',
    expDateTitle: 'Caducidad',
    cvcTitle: 'Código CVC',
  },
  HistoryFilter: {
    from: 'Desde',
    to: 'Hasta',
  },
  ForgotPasswordModal: {
    button: 'Enviar',
  },
  Form: {
    username: { title: 'Usuario' },
    password: { title: 'Contraseña', placeholder: '••••••••' },
    street: { title: 'Calle y número' },
    cap: { title: 'Código postal' },
    city: { title: 'Ciudad' },
    link: { title: 'Enlace de invitación' },
    serviceLink: { title: 'Web del servicio', placeholder: 'www.ejemplo.com' },
    email: { title: 'Correo', placeholder: 'nombre@ejemplo.com' },
    post: {
      title: { title: 'Nombre', placeholder: 'Nombre del grupo' },
      description: { title: 'Descripción', placeholder: 'Descripción del grupo' },
    },
    vaultlet: { empty: 'Faltan datos' },
  },
  GeoSuggestForm: {
    inputPlaceholder: 'Escribe una dirección',
  },
  ImagePicker: {
    title: 'Elige una imagen',
    library: 'De tus fotos',
    camera: 'Hacer una foto',
    cancel: 'Cancelar',
  },
  Regex: {
    address: 'Escribe una dirección válida',
    city: 'Escribe una ciudad válida',
    default: 'El formato no es válido',
    iban: 'Solo puede tener letras y números',
    name: 'No puede tener caracteres especiales',
    number: 'Tiene que ser un número',
    password: 'La contraseña debe tener al menos una minúscula, una mayúscula y un número',
    surname: 'No puede tener caracteres especiales',
  },
  UnsavedModal: {
    title: '¿Salir sin guardar?',
    description: 'Perderás lo que has escrito',
    button: 'No guardar',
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
