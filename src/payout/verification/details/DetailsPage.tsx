import { Screen } from '@/ui/page/Screen';

/** What the payment provider knows of the owner, and what it still asks for. */
export default function DetailsPage() {
  return <Screen />;
}
