import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isBetween from 'dayjs/plugin/isBetween';
import relativeTime from 'dayjs/plugin/relativeTime';
import 'dayjs/locale/es';
import 'dayjs/locale/it';
import 'dayjs/locale/pt';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { locale } from '@/lib/locale';
import { textLanguage } from '@/lib/translation/languages';
import { AppError, type ErrorValue } from '@/services/AppError';

dayjs.extend(customParseFormat);
dayjs.extend(isBetween);
dayjs.extend(relativeTime);

/** Spanish and Portuguese dates need "de" around the month: "5 de marzo de 2026". */
dayjs.extend((_options, { prototype }) => {
  const { format } = prototype;
  prototype.format = function formatWithDe(pattern) {
    if (!['es', 'pt'].includes(this.locale())) return format.call(this, pattern);
    const patternWithDe = pattern?.replace('D MMMM', 'D [de] MMMM').replace('MMMM Y', 'MMMM [de] Y');
    return format.call(this, patternWithDe);
  };
});

/** Returns a new function on each call, so that observers of `e` re-render after a change of language. */
const createDayjs = (): typeof dayjs => Object.assign(dayjs.bind(undefined), dayjs);

/** Dates in the current language: `MomentStore.e(value).format('DD MMMM YYYY')`. */
export const MomentStore = createStore(
  class MomentStore extends BaseStore {
    static override readonly byReference = ['e'];

    e!: typeof dayjs;

    override factory() {
      this.e = createDayjs();
    }

    /** Catalan dates are shown in Spanish, as the texts are. */
    setLocale(code: string): ErrorValue | undefined {
      if (!this.e) return AppError.type('MomentStore', 'setLocale');
      dayjs.locale(textLanguage(code));
      this.e = createDayjs();
      return undefined;
    }
  },
);

// Subscribed here, so that only screens with dates load dayjs.
locale.subscribe((language) => void MomentStore.setLocale(language));
