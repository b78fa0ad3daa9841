const texts = {
  title: 'Escribe en el buscador el nombre del servicio que quieres encontrar',
  empty: 'No hemos encontrado ningún grupo. Prueba con otro nombre.',
};

export default texts;
