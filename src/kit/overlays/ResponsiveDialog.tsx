import { DialogPaper, type DialogPaperProps } from './DialogPaper';
import { Overlay, type OverlayProps } from './Overlay';

interface ResponsiveDialogProps
  extends Omit<DialogPaperProps, 'onSwipeDown' | 'classes'>,
    Pick<OverlayProps, 'open' | 'onClose' | 'level'> {
  classes?: { root?: string; paper?: string; container?: string };
}

/** Dialog above the page: a sheet at the bottom edge on phones, a centred box on wider screens. */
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
