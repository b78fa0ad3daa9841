import { failureTexts } from '@/services/failureTexts';

const texts = {
  message: failureTexts.en.unanswered,
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ConnectionError: typeof texts;
  }
}
