const texts = {
  message: "We're verifying your email…",
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    VerifyEmail: typeof texts;
  }
}
