import { failureTexts } from '@/services/failureTexts';

const texts = {
  message: failureTexts.pt.unanswered,
};

export default texts;
