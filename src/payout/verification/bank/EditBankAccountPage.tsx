import { Screen } from '@/ui/page/Screen';

/** Where payouts go. */
export default function EditBankAccountPage() {
  return <Screen />;
}
