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
  UnsavedModal: {
    title: '¿Salir sin guardar?',
    description: 'Perderás lo que has escrito',
    button: 'No guardar',
  },
} satisfies typeof en;
