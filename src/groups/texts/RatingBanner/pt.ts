const texts = {
  ratingTitle: 'Como está a correr neste grupo?',
  ratingBannerButton: 'Avaliar',
};

export default texts;
