const texts = {
  back: 'Volver',
  close: 'Cerrar',
  retry: 'Reintentar',
  password: 'mostrar u ocultar la contraseña',
  month: 'Mes',
  year: 'Año',
  previousMonth: 'Mes anterior',
  nextMonth: 'Mes siguiente',
};

export default texts;
