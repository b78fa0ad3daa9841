import { failureTexts } from '@/services/failureTexts';

const texts = {
  message: failureTexts.it.unanswered,
};

export default texts;
