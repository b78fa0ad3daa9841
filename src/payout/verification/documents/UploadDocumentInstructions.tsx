import { Translate } from '@/i18n/Translate';
import { DashedInfoBox } from '@/kit/messages/DashedInfoBox';
import { FaqList } from '@/ui/lists/FaqList';
import { DocumentChoice } from './DocumentChoice';
import { acceptedDocuments, refusedDocuments } from './documentTypes';

interface UploadDocumentInstructionsProps {
  marketCountry: string;
  value: string;
  onChange: (type: string) => void;
}

/** Lists the documents that are accepted as proof of address, and those that aren't. */
export function UploadDocumentInstructions({ marketCountry, ...choice }: UploadDocumentInstructionsProps) {
  const acceptedList = (
    <DocumentChoice types={acceptedDocuments(marketCountry)} names="DocumentsInfo" {...choice} />
  );
  const refusedList = (
    <ul className="UploadDocumentPage--refused">
      {refusedDocuments.map((type) => (
        <li key={type}>
          <Translate name={`Documents.${type}`} />
        </li>
      ))}
    </ul>
  );
  return (
    <>
      <p>
        <Translate name="UploadDocumentInstructions.info" />
      </p>
      <FaqList
        open="documentsAcceptedTitle"
        faqs={[
          {
            tag: 'documentsAcceptedTitle',
            title: <Translate name="UploadDocumentInstructions.documentsAcceptedTitle" />,
            content: acceptedList,
          },
          {
            tag: 'documentsNotAcceptedTitle',
            title: <Translate name="UploadDocumentInstructions.documentsNotAcceptedTitle" />,
            content: refusedList,
          },
        ]}
        renderContent={({ content }) => content}
      />
      <DashedInfoBox
        title={<Translate name="UploadDocumentInstructions.verifiedYetQuestion" />}
        body={<Translate name="UploadDocumentInstructions.verifiedYetDescription" />}
      />
    </>
  );
}
