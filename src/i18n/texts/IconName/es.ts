const texts = {
  back: 'Volver',
  close: 'Cerrar',
  retry: 'Reintentar',
};

export default texts;
