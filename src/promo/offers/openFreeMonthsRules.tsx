import { PostStore } from '@/groups/PostStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { BookIllustration } from '@/icons/BookIllustration';
import { regexTable } from '@/lib/regexTable';
import { ModalStore } from '@/stores/ModalStore';
import { pluralKey } from '../pluralKey';
import './openFreeMonthsRules.css';

/** The terms for the open group, or the general ones in the current language. */
function termsUrl(): string {
  const { termsLink } = PostStore.freeMonths || {};
  return termsLink && regexTable.link.test(termsLink) ? termsLink : LanguageStore.links.freeMonths;
}

export function openFreeMonthsRules(redeemCount: number | undefined): void {
  ModalStore.setStandard('F4ERulesModal', {
    image: <BookIllustration />,
    children: (
      <div className="FreeMonthsRules">
        <p className="FreeMonthsRules--title">
          <Translate name="F4ERulesModal.description.title" />
        </p>
        <p>
          <Translate
            name={`F4ERulesModal.description.body.${pluralKey(redeemCount)}`}
            values={{ count: redeemCount || '' }}
          />
        </p>
        <a href={termsUrl()} target="_blank" rel="noopener noreferrer">
          <Translate name="F4ERulesModal.description.tos" />
        </a>
      </div>
    ),
  });
}
