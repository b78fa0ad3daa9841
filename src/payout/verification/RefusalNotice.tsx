import { observer } from 'mobx-react-lite';
import { AlertIcon } from '@/icons/AlertIcon';
import { reasonText } from './reasonText';
import './RefusalNotice.css';

/** Shows above a form why the payment provider rejected the last submission. */
export const RefusalNotice = observer(function RefusalNotice({ code }: { code: string | undefined }) {
  if (!code) return null;
  return (
    <p className="RefusalNotice">
      <AlertIcon />
      {reasonText(code)}
    </p>
  );
});
