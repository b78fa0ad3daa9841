const texts = {
  seeMore: 'Come funziona',
};

export default texts;
