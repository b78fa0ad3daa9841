import { Translate } from '@/i18n/Translate';
import { FaqList } from '@/ui/lists/FaqList';
import { DocumentChoice } from './DocumentChoice';
import { acceptedDocuments } from './documentTypes';

interface UploadDocumentTypeProps {
  marketCountry: string;
  value: string;
  onChange: (type: string) => void;
}

export function UploadDocumentType({ marketCountry, value, onChange }: UploadDocumentTypeProps) {
  const types = acceptedDocuments(marketCountry);
  // In Italy, only two documents are shown at first, because nearly everyone has one of them.
  const visibleCount = marketCountry === 'IT' ? 2 : types.length;
  const moreTypes = types.slice(visibleCount);
  return (
    <>
      <p className="UploadDocumentPage--text">
        <Translate name="UploadDocumentType.description" />
      </p>
      <b>
        <Translate name="UploadDocumentType.select" />
      </b>
      <DocumentChoice types={types.slice(0, visibleCount)} value={value} onChange={onChange} />
      {moreTypes.length > 0 && (
        <FaqList
          faqs={[{ tag: 'others', title: <Translate name="UploadDocumentPage.others" /> }]}
          open={moreTypes.some((type) => type === value) ? 'others' : undefined}
          renderContent={() => <DocumentChoice types={moreTypes} value={value} onChange={onChange} />}
        />
      )}
    </>
  );
}
