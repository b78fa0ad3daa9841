import { DialogPaper, type DialogPaperProps } from './DialogPaper';
import { Overlay, type OverlayProps } from './Overlay';

interface ResponsiveDialogProps
  extends Omit<DialogPaperProps, 'onSwipeDown' | 'classes'>,
    Pick<OverlayProps, 'open' | 'onClose' | 'level'> {
  classes?: { root?: string; paper?: string; container?: string };
}

/** Content above the page: a sheet from the bottom edge on phones, a box in the middle of wider screens. */
export function ResponsiveDialog({
  open,
  onClose,
  level,
  shape = 'sheet',
  classes = {},
  ...paper
}: ResponsiveDialogProps) {
  return (
    <Overlay open={open} onClose={onClose} level={level} className={classes.root}>
      <DialogPaper {...paper} shape={shape} onSwipeDown={onClose} classes={classes} />
    </Overlay>
  );
}
