import type { ReactNode } from 'react';
import { StarIcon } from '@/icons/StarIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { TitledHeader } from '../parts/TitledHeader';

interface SuccessDialogProps {
  open: boolean;
  title: string;
  children?: ReactNode;
  label: string;
  /** Called by the button and when the dialog is dismissed. */
  onClose: () => void;
}

export function SuccessDialog({ open, title, children, label, onClose }: SuccessDialogProps) {
  return (
    <ResponsiveDialog open={open} onClose={onClose} classes={{ container: 'SuccessDialog' }}>
      <TitledHeader icon={<StarIcon />} title={title} />
      {children}
      <FlatButton variant="contained" fullWidth onClick={onClose}>
        {label}
      </FlatButton>
    </ResponsiveDialog>
  );
}
