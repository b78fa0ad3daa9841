import { TranslationInstance } from '@/lib/translation/TranslationInstance';
import en from './texts/en';
import es from './texts/es';
import it from './texts/it';
import pt from './texts/pt';

export const authI18n = new TranslationInstance({
  language: 'en',
  fallbackLanguage: 'en',
  resources: {
    en: { translation: en },
    es: { translation: es },
    it: { translation: it },
    pt: { translation: pt },
  },
});
