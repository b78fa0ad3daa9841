const texts = {
  seeMore: 'Cómo funciona',
};

export default texts;
