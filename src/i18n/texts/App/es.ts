const texts = {
  spinnerAuth: 'Iniciando sesión…',
  spinnerUser: 'Cargando tu perfil…',
};

export default texts;
