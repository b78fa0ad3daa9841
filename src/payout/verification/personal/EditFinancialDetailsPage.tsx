import { Screen } from '@/ui/page/Screen';

/** Who the owner is, and where he lives. */
export default function EditFinancialDetailsPage() {
  return <Screen />;
}
