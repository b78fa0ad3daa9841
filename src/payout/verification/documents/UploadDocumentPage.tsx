import { useEffect, useState } from 'react';
import type { PickedImage } from '@/device/imagePicker';
import { Translate } from '@/i18n/Translate';
import { useParameters } from '@/kit/hooks/useParameters';
import { useGoBack } from '@/kit/page/useGoBack';
import { withIdempotencyId } from '@/services/idempotency';
import { BottomBar } from '@/ui/page/BottomBar';
import { Screen } from '@/ui/page/Screen';
import { FinancialApi } from '../../FinancialApi';
import { useFinancialContext } from '../FinancialAccountContext';
import { useHandIn } from '../useHandIn';
import { UploadDocumentHow } from './UploadDocumentHow';
import { UploadDocumentInstructions } from './UploadDocumentInstructions';
import { UploadDocumentPicture } from './UploadDocumentPicture';
import { UploadDocumentType } from './UploadDocumentType';
import './UploadDocumentPage.css';

const picturesFrom = ['upload-front', 'upload-back'] as const;
const stepsOf = {
  identity: ['type', 'how', ...picturesFrom],
  additional: ['instructions', 'how', ...picturesFrom],
} as const;

type Step = (typeof stepsOf)['identity' | 'additional'][number];

/** The service wants them under these names, whatever they are. */
const fileOf = ({ file }: PickedImage, name: string) => new File([file], name, { type: file.type });

/** Pictures of a document: of who the owner is, or of where he lives. They leave the page's memory only for the service. */
export default function UploadDocumentPage({ additional = false }: { additional?: boolean }) {
  const { financialAccount, base } = useFinancialContext();
  const { marketCountry } = financialAccount;
  const leave = useGoBack(`${base}/details`);
  const { text, setParameters } = useParameters();
  const documentType = text('documentType');
  const [seen, setSeen] = useState('');
  const [pictures, setPictures] = useState<{ id?: string; front?: PickedImage; back?: PickedImage }>({});
  const { front, back } = pictures;

  const steps: readonly Step[] = stepsOf[additional ? 'additional' : 'identity'];
  const asked = steps.find((one) => one === text('step')) ?? (steps[0] as Step);
  // A reload has lost the pictures. The address says so, too: else the new first one would lead on before it is seen.
  const step = asked === 'upload-back' && !front ? 'upload-front' : asked;
  useEffect(() => {
    if (step !== asked) setParameters({ step });
  }, [step, asked, setParameters]);
  const go = (by: 1 | -1) => setParameters({ step: steps[steps.indexOf(step) + by] });

  const handIn = useHandIn(additional ? 'ADDITIONAL_DOCUMENT' : 'IDENTITY_DOCUMENT', {
    success: 'UploadDocumentPage.actions.uploadDocument.success',
    failure: 'UploadDocumentPage.actions.uploadDocument.error',
    leave,
  });

  const upload = async () => {
    if (!front || !back) return;
    const purpose = additional ? 'ADDITIONAL_VERIFICATION' : 'IDENTITY_DOCUMENT';
    const type = additional ? undefined : documentType;
    const draw = () => `uploadDocument-${type ?? 'ADDITIONAL'}-${crypto.randomUUID()}`;
    const attempt = { purpose: 'document', asked: `${pictures.id} ${type}`, draw, isRepeated: true };
    await handIn(() =>
      withIdempotencyId(attempt, (idempotencyId) =>
        FinancialApi.uploadDocument({
          idempotencyId,
          purpose,
          documentType: type,
          file1: fileOf(front, '1.png'),
          file2: fileOf(back, '2.png'),
          additional,
        }),
      ),
    );
  };

  const titles = additional
    ? ({ front: 'additionalFrontTitle', back: 'additionalBackTitle' } as const)
    : ({ front: 'frontTitle', back: 'backTitle' } as const);
  const picture = (side: 'front' | 'back') => (
    <UploadDocumentPicture
      key={side}
      title={`UploadDocument.${titles[side]}`}
      picture={pictures[side]}
      onPick={(picked) => setPictures((now) => ({ ...now, [side]: picked, id: crypto.randomUUID() }))}
    />
  );
  const content = {
    instructions: <UploadDocumentInstructions {...{ marketCountry }} value={seen} onChange={setSeen} />,
    type: (
      <UploadDocumentType
        marketCountry={marketCountry}
        value={documentType}
        onChange={(chosen) => setParameters({ documentType: chosen })}
      />
    ),
    how: <UploadDocumentHow documentType={additional ? '' : documentType} />,
    'upload-front': picture('front'),
    'upload-back': picture('back'),
  };
  const isReady = {
    instructions: seen,
    type: documentType,
    how: true,
    'upload-front': front,
    'upload-back': back,
  };
  const isLast = step === 'upload-back';

  return (
    <Screen
      title={<Translate name="UploadDocumentPage.title" />}
      onBack={() => (step === steps[0] ? leave() : go(-1))}
    >
      {content[step]}
      <BottomBar variant="success" disabled={!isReady[step]} onClick={isLast ? upload : () => go(1)}>
        {isLast ? <Translate name="UploadDocument.upload" /> : undefined}
      </BottomBar>
    </Screen>
  );
}
