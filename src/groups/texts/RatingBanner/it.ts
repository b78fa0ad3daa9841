const texts = {
  ratingTitle: 'Come ti trovi in questo gruppo?',
  ratingBannerButton: 'Valuta',
};

export default texts;
