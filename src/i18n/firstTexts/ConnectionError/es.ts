import { failureTexts } from '@/services/failureTexts';

const texts = {
  message: failureTexts.es.unanswered,
};

export default texts;
