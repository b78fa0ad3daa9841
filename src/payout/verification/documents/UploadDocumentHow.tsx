import { Translate } from '@/i18n/Translate';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { CloseCircleIcon } from '@/icons/CloseCircleIcon';
import { DocumentDrawing } from './DocumentDrawing';
import './UploadDocumentHow.css';

/** Three bad examples and a good one, all drawn by the style sheet. */
const photos = ['blurred', 'cluttered', 'tilted', 'right'] as const;

/** Instructions for photographing the document. */
export const UploadDocumentHow = ({ documentType }: { documentType: string }) => (
  <>
    <h2 className="UploadDocumentHow--title">
      <Translate name="UploadDocumentHow.title" />
    </h2>
    <div className="UploadDocumentHow">
      {photos.map((photo, index) => (
        <figure key={photo}>
          <div className="UploadDocumentHow--photo" data-photo={photo}>
            <DocumentDrawing type={documentType} />
            {photo === 'right' ? <CheckCircleIcon color="success" /> : <CloseCircleIcon color="error" />}
          </div>
          <figcaption>
            <Translate name={`UploadDocumentHow.image.${index as 0 | 1 | 2 | 3}`} />
          </figcaption>
        </figure>
      ))}
    </div>
  </>
);
