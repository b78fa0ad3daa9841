import { FlatButton } from '@/kit/buttons/FlatButton';
import { useAction } from '@/kit/buttons/useAction';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { useWizardTexts } from '../useWizardTexts';

interface CoverConfirmDrawerProps {
  open: boolean;
  cover: string | undefined;
  onConfirm: () => Promise<unknown>;
  onClose: () => void;
}

export function CoverConfirmDrawer({ open, cover, onConfirm, onClose }: CoverConfirmDrawerProps) {
  const { t } = useWizardTexts();
  const { run: confirm, isBusy } = useAction(onConfirm);
  return (
    <ResponsiveDialog open={open} onClose={onClose} header={<h2>{t('Create.upload.sure')}</h2>}>
      <div className="CoverConfirm">
        <img src={cover} alt="" />
        <FlatButton variant="contained" fullWidth busy={isBusy} onClick={confirm}>
          {t('Create.confirm')}
        </FlatButton>
        <FlatButton fullWidth onClick={onClose}>
          {t('Create.cancel')}
        </FlatButton>
      </div>
    </ResponsiveDialog>
  );
}
