const texts = {
  details: 'Detalles',
};

export default texts;
