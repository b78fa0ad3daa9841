import type { ReactNode } from 'react';
import { StarIcon } from '@/icons/StarIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { TitledHeader } from '../parts/TitledHeader';

interface SuccessDialogProps {
  open: boolean;
  title: string;
  children?: ReactNode;
  /** What the button says. */
  label: string;
  /** Whichever way it is closed leads on. */
  onClose: () => void;
}

/** Says that a part of the registration is done. */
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
