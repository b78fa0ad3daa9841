import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { Text } from '@/ui/text/Text';
import './RejectedDocument.css';

/** Lists why the user's documents were rejected. */
export const RejectedDocument = observer(function RejectedDocument() {
  if (!PayoutAccountStore.isDocumentRejected) return null;
  return (
    <section className="RejectedDocument">
      <Text id="AccountWallet.Error.header" />
      <ul>
        {PayoutAccountStore.refusals.map((refusal) => (
          <li key={refusal}>
            <Text id={runtimeKey(`AccountWallet.${refusal}`)} value={refusal} />
          </li>
        ))}
      </ul>
      <Text id="AccountWallet.Error.footer" />
    </section>
  );
});
