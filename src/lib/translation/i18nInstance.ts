import { TranslationInstance } from './TranslationInstance';

/** Translations of the main app. Each micro-frontend has an instance of its own. */
export const i18nInstance = new TranslationInstance({ language: 'en', fallbackLanguage: 'en' });
