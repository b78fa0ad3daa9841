const texts = {
  title: 'Retirar la solicitud',
  description: 'Si confirmas, retiras tu solicitud para unirte a este grupo',
};

export default texts;
