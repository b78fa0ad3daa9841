const texts = {
  ratingTitle: '¿Qué tal te va en este grupo?',
  ratingBannerButton: 'Valorar',
};

export default texts;
