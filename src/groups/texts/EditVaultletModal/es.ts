const texts = {
  title: 'Activa Vaultlet',
  body: 'Guarda los datos de acceso a {{name}}',
  cancel: 'Cancelar',
  back: 'Volver',
  save: 'Guardar',
  username: 'Usuario o correo',
  password: 'Contraseña',
  link: 'Enlace de invitación',
  address: 'Dirección de residencia',
  description: {
    title: '¿Qué es?',
    body: 'Vaultlet es una caja fuerte virtual donde guardas los datos de acceso al servicio que compartes. Solo quien ha pagado su cuota puede verlos y decir si funcionan.',
  },
  vaultletType: {
    USERNAME_AND_PASSWORD: {
      title: 'Usuario y contraseña',
      description: 'Si para entrar en el servicio hacen falta usuario y contraseña',
    },
    ADDRESS: {
      title: 'Enlace de invitación',
      description: 'Si puedes invitar a los demás con un enlace',
    },
  },
};

export default texts;
