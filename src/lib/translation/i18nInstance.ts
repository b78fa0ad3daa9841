import { TranslationInstance } from './TranslationInstance';

/** The main app's texts. The language store switches it; a micro-frontend has an instance of its own. */
export const i18nInstance = new TranslationInstance({ language: 'en', fallbackLanguage: 'en' });
