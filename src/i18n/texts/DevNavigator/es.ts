const texts = {
  button: 'Ir',
  description: 'Abre cualquier pantalla por su dirección',
  route: 'Dirección',
  routePlaceholder: 'p. ej. /home/full',
  title: 'Ir a una pantalla',
};

export default texts;
