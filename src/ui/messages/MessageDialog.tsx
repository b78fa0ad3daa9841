import { type ReactNode, useId } from 'react';
import { useLocalTranslations } from '@/i18n/useLocalTranslations';
import { FlatButton } from '@/kit/buttons/FlatButton';
import type { OverlayLevel } from '@/kit/overlays/overlayStack';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import './MessageDialog.css';

/** Built in, because the dialog is also shown when the app's texts fail to load. */
const texts = {
  en: { retry: 'Try again' },
  es: { retry: 'Reintentar' },
  it: { retry: 'Riprova' },
  pt: { retry: 'Tentar de novo' },
};

interface MessageDialogProps {
  open: boolean;
  level?: OverlayLevel;
  header?: ReactNode;
  icon?: ReactNode;
  description?: ReactNode;
  /** Checks whether the problem is solved. The dialog can't be dismissed otherwise. */
  onClose: () => unknown;
}

/** Replaces the app, or a part of it, while it can't be used. */
export function MessageDialog({
  open,
  level = 'blocker',
  header,
  icon,
  description,
  onClose,
}: MessageDialogProps) {
  const { t } = useLocalTranslations('MessageDialog', texts);
  const descriptionId = useId();
  return (
    <ResponsiveDialog
      open={open}
      onClose={() => void onClose()}
      level={level}
      shape="card"
      role="alertdialog"
      aria-labelledby={descriptionId}
      classes={{ container: 'MessageDialog' }}
    >
      {header}
      {icon}
      <div id={descriptionId} className="MessageDialog--description">
        {description}
      </div>
      <FlatButton variant="contained" fullWidth onClick={onClose}>
        {t('retry')}
      </FlatButton>
    </ResponsiveDialog>
  );
}
