const texts = {
  verified: 'This user has successfully verified an identity document',
  verifiedCurrentUser: 'You have successfully verified an identity document',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    UserVerifiedBadge: typeof texts;
  }
}
