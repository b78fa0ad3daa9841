import type { ReactNode } from 'react';
import { MvIconButton, type MvIconButtonProps } from '@/kit/buttons/MvIconButton';
import { Spinner } from '@/kit/buttons/Spinner';
import { useAction } from '@/kit/buttons/useAction';

interface RowButtonProps {
  /** What it does, for who can't see the icon. */
  label: string;
  icon: ReactNode;
  variant?: MvIconButtonProps['variant'];
  className?: string;
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onPress: () => unknown;
}

/** A small round button at the end of a row. */
export function RowButton({ label, icon, variant, className, onPress }: RowButtonProps) {
  const { run, isBusy } = useAction(onPress);
  return (
    <MvIconButton
      color="primary"
      size="small"
      variant={variant}
      className={className}
      aria-label={label}
      aria-busy={isBusy || undefined}
      onClick={() => run()}
    >
      {isBusy ? <Spinner size={16} /> : icon}
    </MvIconButton>
  );
}
