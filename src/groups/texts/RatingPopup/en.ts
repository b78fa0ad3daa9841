const texts = {
  leaveReview: 'Leave a review',
  editRatingHeader: 'Your review',
  overallRating: 'Overall rating',
  speedRating: 'Does the admin answer quickly?',
  kindnessRating: 'Is the admin friendly?',
  communicationRating: 'Is the group run well?',
  editRatingButton: 'Update',
  sendRating: 'Send',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RatingPopup: typeof texts;
  }
}
