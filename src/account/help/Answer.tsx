import { observer } from 'mobx-react-lite';
import { StripeStore } from '@/card/StripeStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { literalCurrencyToSymbol } from '@/lib/Money';
import './Answer.css';

/**
 * Answer to a FAQ: a text or a translation key. "{CURRENCY}" is replaced by the symbol of the user's
 * currency.
 */
export const Answer = observer(function Answer({ text }: { text: string }) {
  const symbol = literalCurrencyToSymbol(StripeStore.currency);
  const answer = LanguageStore.get(runtimeKey(text)) || text;
  return <p className="Answer">{answer.replace('{CURRENCY}', () => symbol)}</p>;
});
