import { Screen } from '@/ui/page/Screen';

/** Pictures of a document: of who the owner is, or of where he lives. */
export default function UploadDocumentPage({ additional = false }: { additional?: boolean }) {
  return <Screen key={String(additional)} />;
}
