import inEnglish from './inEnglish';

const texts = {
  headerTrustV2: inEnglish.headerTrustV2,
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Profile: typeof texts;
  }
}
