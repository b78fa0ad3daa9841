const texts = {
  empty: 'No tienes solicitudes',
};

export default texts;
