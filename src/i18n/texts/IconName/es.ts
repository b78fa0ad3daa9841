const texts = {
  back: 'Volver',
  close: 'Cerrar',
  retry: 'Reintentar',
  password: 'mostrar u ocultar la contraseña',
};

export default texts;
