import type { ReactNode } from 'react';
import { StarIcon } from '@/icons/StarIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { ResponsiveDialog } from '@/kit/overlay/ResponsiveDialog';
import { useBackStep } from '@/kit/overlay/useBackStep';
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
  const leaveDialog = useBackStep(open, onClose);
  const goOn = async () => {
    await leaveDialog();
    onClose();
  };

  return (
    <ResponsiveDialog open={open} onClose={goOn} classes={{ container: 'SuccessDialog' }}>
      <TitledHeader icon={<StarIcon />} title={title} />
      {children}
      <FlatButton variant="contained" fullWidth onClick={goOn}>
        {label}
      </FlatButton>
    </ResponsiveDialog>
  );
}
