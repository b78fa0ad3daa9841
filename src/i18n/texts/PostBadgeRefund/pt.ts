const texts = {
  seeMore: 'Como funciona',
};

export default texts;
